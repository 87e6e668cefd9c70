export { requestCheckIn, updateCheckinDetail } from './checkIn/checkinActions'
export { requestBookingDetail, requestDepositByBookingId } from './page/detailActions'
export {
  addBooking,
  requestNewDoorCode,
  requestOpsData,
  requestUtilitiesAndBillsData,
  setRefundAccountDepositByBookingId,
  submitInventoryWithStaff,
  submitReport,
} from './guestActions'
export { extendStay, openStayHome } from './extend/homeActions'
export {
  requestActiveBooking,
  requestHistoryBooking,
  requestMoreActiveBooking,
  requestMoreHistoryBooking,
} from './list/listActions'
export { requestCheckinDetail, requestLatestActiveBooking } from './lookUps'
export {
  cancelMaintenanceRequest,
  completeMaintenanceRequest,
  requestMaintenanceRequest,
} from './repairs/maintenanceActions'
export { OFFER_OVER, requestCheckBooking } from './bills/paymentActions'
export { setBookingDetail } from './reducer'
export {
  purchaseService,
  requestAdditionalServices,
  requestCleaningData,
  requestServiceACData,
  requestServicesAddOnSchedule,
  requestTungauAddOnData,
} from './services/serviceActions'
export {
  requestCleaning,
  requestCleaningTime,
  requestServiceAC,
  requestServiceACTime,
  requestTungauSchedule,
  requestTungauTime,
} from './services/visitActions'
