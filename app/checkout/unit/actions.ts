export { refusalOf, REJECTED, sendOffer, sendOfferExpedia } from '../bid/offerActions'
