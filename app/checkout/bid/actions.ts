export { refusalOf, REJECTED, sendOfferExpedia } from './offerActions'
