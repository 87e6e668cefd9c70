import { device } from '@/platform/device'

import type { AppState } from './state/appReducer'

/** What campaigns are told with every event of a stay: where it comes from, and nothing that points at a person. */
export const eventOriginOf = ({ utmSource }: AppState) => ({
  utm_source: utmSource,
  api_t: 'rumora_app',
  'Device Model': device.model,
  'OS Version': device.hardwareId,
  real_time_action: true,
})
