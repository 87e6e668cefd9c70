export {
  fetchPublicCoupon,
  fetchShareCoupon,
  findCoupon,
  removePublicCoupon,
  renewCoupon,
  requestUnitAvailableCoupons,
  requestUnitCoupon,
} from './coupons/couponActions'
export * from './homeLists/homeListActions'
export { askQuestion, checkAvailRoom, getBookingForExtend, requestViewing } from './viewing/leadActions'
export {
  fetchAccommodationData,
  fetchAccommodationReview,
  fetchAccommodationRoomAvailability,
  fetchCheckinRange,
  fetchNearbyAccommodations,
  fetchPropertyModification,
  fetchQnas,
  requestRealtyUnitByQR,
} from './record/requests'
export { fetchAccommodationRooms, fetchExpediaAccommodationRooms } from './unitPrices/roomSearch'
export {
  resetSelectedAddOns,
  setSelectedAddOns,
  setSelectedInstallmentTypeIndex,
  togglePublicCoupon,
  updateAccommodationRoomDetail,
} from './updates'
