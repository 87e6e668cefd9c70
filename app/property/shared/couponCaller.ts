import { RUMORA_USER_AGENT } from '@/core/constants'
import type { RootState } from '@/core/state/rootState'
import { getAppInfo } from '@/core/state/selectors'

/** The user and the device for which a coupon is requested. */
export function couponCaller({ userReducer: { userData }, appReducer }: RootState) {
  const { ipAddress, deviceId } = getAppInfo(appReducer)
  return {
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
