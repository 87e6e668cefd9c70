export { requestCheckIn, updateCheckinDetail } from './checkinActions'
export { requestBookingDetail, requestDepositByBookingId, requestInstallmentSaleDetail } from './detailActions'
export {
  addBooking,
  editBookingTime,
  requestNewDoorCode,
  requestOpsData,
  requestUtilitiesAndBillsData,
  setRefundAccountDepositByBookingId,
  submitInventoryWithStaff,
  submitReport,
  submitReview,
} from './guestActions'
export { extendStay, openStayHome, stayAfter } from './homeActions'
export {
  requestActiveBooking,
  requestHistoryBooking,
  requestMoreActiveBooking,
  requestMoreHistoryBooking,
} from './listActions'
export { requestCheckinDetail, requestLatestActiveBooking, type BookingLookup } from './lookUps'
export { cancelMaintenanceRequest, completeMaintenanceRequest, requestMaintenanceRequest } from './maintenanceActions'
export { NO_REPLY, OFFER_OVER, requestCheckBooking } from './paymentActions'
export { setBookingDetail } from './reducer'
export {
  purchaseCleaningPoint,
  purchaseTungauPoint,
  requestAdditionalServices,
  requestCleaningData,
  requestServiceACData,
  requestServicesAddOnSchedule,
  requestTungauAddOnData,
} from './serviceActions'
export {
  requestCleaning,
  requestCleaningTime,
  requestServiceAC,
  requestServiceACTime,
  requestTungauSchedule,
  requestTungauTime,
} from './visitActions'
