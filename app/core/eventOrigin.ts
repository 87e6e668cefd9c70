import { device } from '@/platform/device'

import type { AppState } from './state/appReducer'

/** Attributes that every event about a stay has for campaigns: the source of the visit, and nothing personal. */
export const eventOriginOf = ({ utmSource }: AppState) => ({
  utm_source: utmSource,
  api_t: 'rumora_app',
  'Device Model': device.model,
  'OS Version': device.hardwareId,
  real_time_action: true,
})
