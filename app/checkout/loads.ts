import { createLoad } from '@/core/state/load'

import type { Bank } from './types'

/** The banks that take a transfer. */
export const banksLoad = createLoad({
  slice: 'paymentReducer',
  names: ['REQUEST_BANKS_START', 'REQUEST_BANKS_SUCCESS', 'REQUEST_BANKS_FAILURE'],
  data: { banks: [] as Bank[] },
  loading: 'isLoadingBanks',
})
