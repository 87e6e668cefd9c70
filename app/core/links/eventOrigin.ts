import { device } from '@/platform/device'

import type { AppState } from '../state/appReducer'

/**
 * Attributes of analytics events: the campaign that led the user to the app, and the device. Personal data is not
 * included.
 */
export const eventOriginOf = ({ utmSource }: AppState) => ({
  utm_source: utmSource,
  api_t: 'rumora_app',
  'Device Model': device.model,
  'OS Version': device.hardwareId,
  real_time_action: true,
})
