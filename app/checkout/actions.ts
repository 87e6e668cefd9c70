export { requestAddOn, setAddOn } from './bid/addOnActions'
export { requestCheckout } from './checkoutActions'
export type { CheckoutParameters } from './checkoutRequest'
export { checkCCPromo, requestAvailableCoupon, requestCoupon } from './methods/discountActions'
export { requestMonthlyContract } from './guest/contractActions'
export { requestBidForBookNow } from './order/readBid'
export { confirmPayment } from './pay/transfers/transferActions'
export { logPaymentInfo, trackCheckout } from './events'
export { requestBanks, requestCheckBankAccount, requestIrisBanks } from './referenceActions'
export {
  requestCheckoutFailure,
  resetMonthlyContract,
  setDiscount,
  setInstallmentTerm,
  setPaymentType,
} from './updates'
