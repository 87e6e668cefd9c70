import { createLoad } from '@/core/state/load'

import type { Commission, PointHistory } from './types'

const slice = 'userReducer'

export const pointHistoryLoad = createLoad({
  slice,
  names: [
    'REQUEST_RUMORA_POINT_HISTORY_START',
    'REQUEST_RUMORA_POINT_HISTORY_SUCCESS',
    'REQUEST_RUMORA_POINT_HISTORY_FAILURE',
  ],
  data: { rumoraPointHistory: [] as PointHistory[] },
  loading: 'isLoadingRumoraPointHistory',
  error: 'errorMessageRumoraPointHistory',
})

export const agentPartnerCommissionsLoad = createLoad({
  slice,
  names: [
    'REQUEST_AGENT_PARTNER_COMMISSIONS_START',
    'REQUEST_AGENT_PARTNER_COMMISSIONS_SUCCESS',
    'REQUEST_AGENT_PARTNER_COMMISSIONS_FAILURE',
  ],
  data: { agentPartnerCommissions: [] as Commission[] },
  loading: 'isLoadingCommissions',
  error: 'errorMessageCommissions',
})
