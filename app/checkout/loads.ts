import { createLoad } from '@/core/state/load'

import type { AddOnItem, BankRecord, IrisBank, PaymentMethod } from './types'

/** Rumora's own bank accounts, to which guests transfer money. */
export const banksLoad = createLoad({
  slice: 'paymentReducer',
  names: ['REQUEST_BANKS_START', 'REQUEST_BANKS_SUCCESS', 'REQUEST_BANKS_FAILURE'],
  data: { banks: [] as BankRecord[] },
  loading: 'isLoadingBanks',
})

/** The banks to which refunds can be sent. */
export const irisBanksLoad = createLoad({
  slice: 'paymentReducer',
  names: ['REQUEST_IRIS_BANKS_START', 'REQUEST_IRIS_BANKS_SUCCESS', 'REQUEST_IRIS_BANKS_FAILURE'],
  data: { irisBanks: [] as IrisBank[] },
  loading: 'isLoadingIrisBanks',
  error: 'irisBanksError',
})

export const paymentTypesLoad = createLoad({
  slice: 'paymentReducer',
  names: ['REQUEST_PAYMENT_TYPES_START', 'REQUEST_PAYMENT_TYPES_SUCCESS', 'REQUEST_PAYMENT_TYPES_FAILURE'],
  data: { paymentTypes: [] as PaymentMethod[] },
  loading: 'isLoadingPaymentTypes',
  error: 'paymentTypesError',
})

export const addOnLoad = createLoad({
  slice: 'paymentReducer',
  names: ['REQUEST_ADD_ON_START', 'REQUEST_ADD_ON_SUCCESS', 'REQUEST_ADD_ON_FAILURE'],
  data: { addOn: [] as AddOnItem[] },
  loading: 'isLoadingAddOn',
  error: 'addOnError',
})
