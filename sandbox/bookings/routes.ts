import './events'
// Open end: the calls of the booking and service screens, until which nothing else brings these records.
import '../services/records'
import './sales'
