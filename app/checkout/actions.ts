export { readBid, requestAddOn, requestBidForBookNow, setAddOn } from './bidActions'
export { requestCheckout } from './checkoutActions'
export {
  requestBanks,
  requestCheckBankAccount,
  requestIrisBanks,
  requestTermsAndConditionsPDF,
} from './referenceActions'
export {
  loadingOffer,
  resetMonthlyContract,
  setDiscount,
  setGuestInfo,
  setInstallmentTerm,
  setOfferData,
  setOfferResult,
  setPayDeposit,
  setPaymentType,
  updateForExtendPayment,
} from './updates'
