import { accountTexts } from '@/account/texts.en'
import { chatTexts } from '@/chat/texts.en'
import { paymentTexts } from '@/checkout/pay/texts.en'
import { checkoutTexts } from '@/checkout/texts.en'
import { bookingTexts } from '@/checkout/unit/texts.en'
import { addTexts, offerIndonesian } from '@/core/texts/i18n'
import { exploreTexts } from '@/explore/texts.en'
import { forSaleTexts } from '@/forsale/texts.en'
import { hotelsTexts } from '@/hotels/texts.en'
import { promotionsTexts } from '@/promotions/texts.en'
import { propertyTexts } from '@/property/texts.en'
import { resultsTexts } from '@/results/texts.en'
import { searchTexts } from '@/search/texts.en'
import { servicesTexts } from '@/stays/services/texts.en'
import { bookingsTexts } from '@/stays/texts.en'

import { shellTexts } from '../texts.en'

addTexts('en', {
  ...shellTexts,
  ...exploreTexts,
  ...searchTexts,
  ...resultsTexts,
  ...propertyTexts,
  ...accountTexts,
  ...bookingTexts,
  ...checkoutTexts,
  ...paymentTexts,
  ...bookingsTexts,
  ...servicesTexts,
  ...hotelsTexts,
  ...promotionsTexts,
  ...chatTexts,
  ...forSaleTexts,
})

offerIndonesian(async () => (await import('./indonesian')).indonesian)
