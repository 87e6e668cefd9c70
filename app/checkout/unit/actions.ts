export { sendOffer, sendOfferExpedia } from '../bid/offerActions'
