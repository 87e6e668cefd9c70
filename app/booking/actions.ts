export { sendOffer, sendOfferExpedia } from './offerActions'
