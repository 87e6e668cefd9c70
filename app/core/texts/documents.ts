import type { faq } from '@/account/legal/faq.en'
import type { privacyPolicy } from '@/account/legal/privacyPolicy.en'
import type { propertyRules } from '@/account/legal/propertyRules.en'
import type { rumoraPoint } from '@/account/points/rumoraPoint.en'
import type { tnc } from '@/account/legal/tnc.en'
import type { paymentGuides } from '@/checkout/pay/transfers/documents/paymentGuides.en'

/** Long texts, whose words come with the screens that show them. */
export type Documents = typeof faq &
  typeof privacyPolicy &
  typeof propertyRules &
  typeof rumoraPoint &
  typeof tnc &
  typeof paymentGuides
