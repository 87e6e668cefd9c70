import { RUMORA_USER_AGENT } from '@/core/constants'
import type { RootState } from '@/core/state/rootState'
import { getAppInfo } from '@/core/state/selectors'

/** Returns the query parameters for the user and the device that request a coupon. */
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
