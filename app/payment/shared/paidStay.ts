export { openMyBookings, openStay } from '../paidStay'
