import type { faq } from '@/account/documents/faq.en'
import type { privacyPolicy } from '@/account/documents/privacyPolicy.en'
import type { propertyRules } from '@/account/documents/propertyRules.en'
import type { rumoraPoint } from '@/account/documents/rumoraPoint.en'
import type { tnc } from '@/account/documents/tnc.en'
import type { paymentGuides } from '@/payment/documents/paymentGuides.en'

/** Long texts, whose words come with the screens that show them. */
export type Documents = typeof faq &
  typeof privacyPolicy &
  typeof propertyRules &
  typeof rumoraPoint &
  typeof tnc &
  typeof paymentGuides
