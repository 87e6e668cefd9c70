import { accountTexts } from '@/account/texts.id'
import { chatTexts } from '@/chat/texts.id'
import { paymentTexts } from '@/checkout/pay/texts.id'
import { checkoutTexts } from '@/checkout/texts.id'
import { bookingTexts } from '@/checkout/unit/texts.id'
import { coreTexts } from '@/core/texts/texts.id'
import { exploreTexts } from '@/explore/texts.id'
import { forSaleTexts } from '@/forsale/texts.id'
import { hotelsTexts } from '@/hotels/texts.id'
import { promotionsTexts } from '@/promotions/texts.id'
import { propertyTexts } from '@/property/texts.id'
import { resultsTexts } from '@/results/texts.id'
import { searchTexts } from '@/search/texts.id'
import { servicesTexts } from '@/stays/services/texts.id'
import { bookingsTexts } from '@/stays/texts.id'

import { shellTexts } from '../texts.id'

/** All Indonesian texts. The type of each table comes from the English one. */
export const indonesian = {
  ...coreTexts,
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
}
