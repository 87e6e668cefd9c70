export { requestAddOn, requestBidForBookNow, setAddOn } from './bid/bidActions'
export { requestCheckout } from './checkoutActions'
export type { CheckoutParameters } from './checkoutRequest'
export { checkCCPromo, requestAvailableCoupon, requestCoupon } from './methods/discountActions'
export { logPaymentInfo, trackCheckout } from './events'
export { confirmPayment, requestMonthlyContract, requestPaymentTypes } from './paymentActions'
export { requestBanks, requestCheckBankAccount, requestIrisBanks } from './referenceActions'
export {
  requestCheckoutFailure,
  resetMonthlyContract,
  setDiscount,
  setGuestInfo,
  setInstallmentTerm,
  setOfferData,
  setPayDeposit,
  setPaymentType,
} from './updates'
