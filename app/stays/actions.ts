export { openStayHome } from './extend/openStayHome'
export { requestActiveBooking } from './list/listActions'
export { requestBookingDetail } from './page/detailActions'
