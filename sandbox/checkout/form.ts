import { anything, count, flag, inText, listOf, number, oneOf, record, text, type Values } from '../core/schema'

const ofLongStay = {
  'accessParking?': oneOf('Yes', 'No'),
  'loadingItems?': oneOf('Yes', 'No'),
  'amountItems?': text,
  'propertyModification?': listOf(text),
  'propertyModificationOthers?': text,
}

const ofCard = {
  'cc_bin?': text,
  'hashcc?': text,
  'xenditToken?': text,
  'saveCC?': count,
  'hasXenditToken?': count,
  'ccPercent?': number,
  'ccFee?': number,
  'ccMonthlyYearly?': flag,
  'ccPromoId?': text,
  'tokenId?': text,
  'installmentBank?': text,
  'installmentTerm?': count,
  'installmentPercent?': number,
  'installmentFee?': number,
  'ccInstallment?': flag,
}

/** The payer's data, which only some payment methods need. */
const ofPayer = { 'first_name?': text, 'last_name?': text, 'email?': text, 'phone?': text }

const gatewayTransaction = record({
  payment_type: text,
  transaction_details: record({ order_id: text, gross_amount: inText(number) }),
  customer_details: anything,
  'credit_card?': record({ token_id: text, '...': anything }),
  'bank_transfer?': record({ bank: text }),
})

/** The fields that the app sends to start a payment. */
export const checkoutFields = {
  userKey: text,
  userId: text,
  currencyId: text,
  orderId: text,
  bidId: text,
  bidMode: text,
  searchTerm: text,
  paymentType: text,
  'bank?': text,
  'transData?': gatewayTransaction,
  contactName: text,
  contactPhone: text,
  contactEmail: text,
  contactCountryId: text,
  'guestName?': text,
  'guestEmail?': text,
  'guestCountryId?': text,
  'rpmCheckinTime?': text,
  'couponId?': text,
  'point?': inText(number),
  'payDeposit?': count,
  'preferredResponseDuration?': count,
  'expediaBedId?': text,
  ...ofLongStay,
  ...ofCard,
  ...ofPayer,
}

export type CheckoutForm = Values<typeof checkoutFields>

/** The fields that the app sends to report a bank transfer. */
export const transferFields = {
  genId: text,
  bankSource: text,
  bank: text,
  accountName: text,
  accountNumber: text,
  amount: text,
  currencyId: text,
  'saveBT?': count,
}

export type Transfer = Values<typeof transferFields>
