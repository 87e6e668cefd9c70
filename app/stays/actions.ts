export { requestCheckinDetail } from './checkIn/checkInActions'
export { openStayHome } from './extend/openStayHome'
export { requestActiveBooking, requestLatestActiveBooking } from './list/listActions'
export { requestBookingDetail } from './page/detailActions'
