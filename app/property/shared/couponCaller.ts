import { RUMORA_USER_AGENT } from '@/core/constants'
import { envConfig } from '@/core/environment'
import type { RootState } from '@/core/state/rootState'
import { getAppInfo } from '@/core/state/selectors'

/** The caller of a coupon request. */
export function couponCaller({ userReducer: { userData }, appReducer }: RootState) {
  const { ipAddress, deviceId } = getAppInfo(appReducer)
  return {
    key: envConfig.API_KEY,
    userAgent: RUMORA_USER_AGENT,
    userId: userData?._id,
    name: userData?.name,
    ipAddress,
    deviceId,
    utmSource: '',
    utmCampaign: '',
    utmMedium: '',
  }
}
