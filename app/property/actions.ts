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
  doUpdateAccommodationData,
  fetchAccommodationData,
  fetchAccommodationReview,
  fetchAccommodationRoomAvailability,
  fetchCheckinRange,
  fetchNearbyAccommodations,
  fetchNearbyBuildings,
  fetchPropertyModification,
  fetchQnas,
  requestRealtyUnitByQR,
} from './page/pageActions'
export { fetchAccommodationRooms, fetchExpediaAccommodationRooms, getNewAccRooms } from './rooms/roomSearch'
export {
  resetSelectedAddOns,
  setSelectedAddOns,
  setSelectedInstallmentTypeIndex,
  togglePublicCoupon,
  updateAccommodationRoomDetail,
} from './updates'
