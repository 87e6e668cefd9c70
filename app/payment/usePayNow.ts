/*
 * Takes a press on "Pay Now" from the stored offer to the result of the checkout. The pay function
 * of the hook builds the parameters from the offer, records the press, sends the checkout request
 * and hands a result to onPaid.
 */
import { requestCheckout } from '@/checkout/actions'
import type { CheckoutParameters } from '@/checkout/checkoutRequest'
import type { PricedOffer } from '@/checkout/price'
import { getOfferData } from '@/checkout/selectors'
import { trackCheckout } from '@/checkout/shared/checkoutEvents'
import type { Bid } from '@/checkout/types'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state/redux'
import { firebase } from '@/platform/firebase'
import { dismissKeyboard } from '@/platform/keyboard'

/** Tells that somebody has pressed "Pay Now". */
export const trackPayNow =
  (offer: PricedOffer, type: string, value: number): AppThunk =>
  dispatch => {
    const { discount, orderId } = offer
    // A discount has one type, so its title fills at most one of the two fields: a coupon leaves
    // rumora_point empty, and points leave coupon empty.
    firebase.analytics().logEvent('submit_payment_info', {
      screen_name: 'payment',
      type,
      coupon: discount?.type === 'coupon' ? discount.title : '',
      rumora_point: discount?.type === 'point' ? discount.title : '',
      value: String(value),
      transaction_id: orderId,
    })
    dispatch(trackCheckout('bayar_sekarang_button', offer))
  }

/** What the gateway is told of an order. */
export const transactionOf = (offer: PricedOffer, payment_type: string, order_id = offer.orderId) => ({
  payment_type,
  transaction_details: { order_id, gross_amount: String(offer.total) },
})

/** Pays the stored bid in one way, and goes on with what the checkout has brought; else it says why not. */
export function usePayNow(onPaid: (result: Bid) => void) {
  const dispatch = useAppDispatch()
  const { offerData: offer } = useAppSelector(getOfferData)
  // It comes from the store and not from this hook, so every user of the hook sees the same
  // running checkout.
  const isPaying = useAppSelector(state => state.paymentReducer.isRequestingCheckout)

  async function pay(toParameters: (offer: PricedOffer) => CheckoutParameters) {
    dismissKeyboard()
    // Stands before the tracking and the request, so a press without an offer or during a running
    // checkout is neither counted nor sent.
    if (!offer || isPaying) return
    const parameters = toParameters(offer)
    dispatch(trackPayNow(offer, parameters.paymentType, offer.total))
    const { result, error } = await dispatch(requestCheckout(parameters))
    // When neither a result nor an error comes back, the guest stays where he is without a
    // message.
    if (result) onPaid(result)
    else if (error) DropdownHolder.alert('error', '', error)
  }

  return { pay, isPaying, offer }
}
