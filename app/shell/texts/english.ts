import { accountTexts } from '@/account/texts.en'
import { chatTexts } from '@/chat/texts.en'
import { addTexts, offerIndonesian, offerLaterTexts } from '@/core/texts/i18n'
import { exploreTexts } from '@/explore/texts.en'
import { forSaleTexts } from '@/forsale/texts.en'
import { promotionsTexts } from '@/promotions/texts.en'
import { propertyTexts } from '@/property/texts.en'
import { resultsTexts } from '@/results/texts.en'
import { searchTexts } from '@/search/texts.en'

import { shellTexts } from '../texts.en'

/** The texts that are part of the first script. All others are loaded when another screen opens. */
addTexts('en', {
  ...shellTexts,
  ...exploreTexts,
  ...searchTexts,
  ...resultsTexts,
  ...propertyTexts,
  ...accountTexts,
  ...promotionsTexts,
  ...chatTexts,
  ...forSaleTexts,
})

offerIndonesian(async () => (await import('./indonesian')).indonesian)

offerLaterTexts(async () => (await import('./laterEnglish')).laterEnglish)
