export {
  requestDepositByBookingId,
  requestUtilitiesAndBillsData,
  setRefundAccountDepositByBookingId,
} from './bills/billActions'
export { OFFER_OVER, requestCheckBooking } from './bills/paymentActions'
export { requestCheckIn, updateCheckinDetail } from './checkIn/checkInActions'
export { openStayHome } from './extend/openStayHome'
export {
  addBooking,
  requestActiveBooking,
  requestHistoryBooking,
  requestMoreActiveBooking,
  requestMoreHistoryBooking,
} from './list/listActions'
export { requestBookingDetail, requestNewDoorCode } from './page/detailActions'
export { setBookingDetail } from './reducer'
export { cancelMaintenanceRequest, requestMaintenanceRequest } from './repairs/maintenanceActions'
export {
  purchaseService,
  requestAdditionalServices,
  requestCleaningData,
  requestServiceACData,
  requestServicesAddOnSchedule,
  requestTungauAddOnData,
} from './services/serviceActions'
export { requestCleaning, requestCleaningTime, requestServiceAC, requestMiteTreatment } from './services/visitActions'
export { requestOpsData, submitInventoryWithStaff, submitReport } from './staff/staffActions'
