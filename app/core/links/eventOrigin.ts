import { device } from '@/platform/device'

import type { AppState } from '../state/appReducer'

/** Attributes of every event about a stay: the campaign behind the visit and the device, but nothing personal. */
export const eventOriginOf = ({ utmSource }: AppState) => ({
  utm_source: utmSource,
  api_t: 'rumora_app',
  'Device Model': device.model,
  'OS Version': device.hardwareId,
  real_time_action: true,
})
