import { paymentTexts } from '@/checkout/pay/texts.en'
import { checkoutTexts } from '@/checkout/texts.en'
import { bookingTexts } from '@/checkout/unit/texts.en'
import { hotelsTexts } from '@/hotels/texts.en'
import { servicesTexts } from '@/stays/services/texts.en'
import { bookingsTexts } from '@/stays/texts.en'

/** The English texts that are not part of the first script. */
export const laterEnglish = {
  ...paymentTexts,
  ...checkoutTexts,
  ...bookingTexts,
  ...hotelsTexts,
  ...servicesTexts,
  ...bookingsTexts,
}
