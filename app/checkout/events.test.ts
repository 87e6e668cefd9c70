import { engagement } from '@/platform/engagement'
import { firebase } from '@/platform/firebase'
import { signIn } from '@/testing'

import { logPaymentInfo, trackCheckout } from './events'
import { setBid, setDiscount } from './updates'

test('Payment events have the price of the whole plan and the discount, but no e-mail address', () => {
  const track = jest.spyOn(engagement, 'trackEvent').mockImplementation()
  const log = jest.spyOn(firebase.analytics(), 'logEvent').mockImplementation()
  const store = signIn()
  store.dispatch(trackCheckout('bayar_sekarang_button'))
  expect(track).toHaveBeenLastCalledWith('error_bayar_sekarang_button', { error: '"The bid has no property"' })

  const installments = [15_000_000, 15_000_000].map(amount => ({ dueDate: '20270710', amount }))
  const data = {
    orderId: '8',
    discountable: true,
    stayDurationType: 'yearly' as const,
    formattedCheckinDate: '20270710',
    formattedCheckoutDate: '20280710',
    installmentData: { numberOfInstallment: 2, installments },
    selectedHotels: [{ hotelId: 'h' }],
  }
  store.dispatch(setBid({ data, bidStatus: 'approved' }))
  store.dispatch(setDiscount({ type: 'point', point: 4, title: '4 points', amount: 1000 }))
  store.dispatch(trackCheckout('bayar_sekarang_button'))
  const attributes = { af_price: 14_999_000, af_revenue: 30_000_000, af_date_a: '2027-07-10T00:00:00.000Z' }
  expect(track).toHaveBeenLastCalledWith('bayar_sekarang_button', expect.objectContaining(attributes))
  expect(JSON.stringify(track.mock.calls)).not.toContain('@')

  store.dispatch(logPaymentInfo('gopay', '14999000'))
  const parameters = { type: 'gopay', coupon: '', rumora_point: '4 points', value: '14999000', transaction_id: '8' }
  expect(log).toHaveBeenLastCalledWith('submit_payment_info', { screen_name: 'payment', ...parameters })
})
