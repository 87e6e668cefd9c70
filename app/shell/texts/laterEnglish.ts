import { paymentTexts } from '@/checkout/pay/texts.en'
import { checkoutTexts } from '@/checkout/texts.en'
import { bookingTexts } from '@/checkout/unit/texts.en'
import { hotelsTexts } from '@/hotels/texts.en'
import { servicesTexts } from '@/stays/services/texts.en'
import { bookingsTexts } from '@/stays/texts.en'

/** The texts of booking, paying and staying. */
export const laterEnglish = {
  ...paymentTexts,
  ...checkoutTexts,
  ...bookingTexts,
  ...hotelsTexts,
  ...servicesTexts,
  ...bookingsTexts,
}
