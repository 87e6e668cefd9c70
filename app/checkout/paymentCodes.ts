/** The backend's codes for payment methods, with some of their bank ids and limits. */
export const PAYMENT = {
  CREDIT_CARD: { TYPE: 'credit_card', BANK_ID: '54ae4bad948cffd40e819346' },
  INSTALLMENT: { TYPE: 'installment', MINIMUM_PAYMENT: 500_000 },
  BANK_TRANSFER: { TYPE: 'bank_transfer' },
  VA: { TYPE: 'virtual_account' },
  GO_PAY: { TYPE: 'gopay' },
  SHOPEE_PAY: { TYPE: 'shopeepay' },
  OVO: { TYPE: 'ovo' },
  DANA: { TYPE: 'dana' },
  KREDIVO: { TYPE: 'kredivo' },
  FREE: { BANK_ID: '54ae4bad948cffd40e819346' },
} as const
