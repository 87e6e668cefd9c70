import { shareText } from '@/core/links/shareText'
import { sitePage } from '@/core/links/urls'
import { i18n } from '@/core/texts/i18n'
import type { PropertyRecord } from '@/homes/types'

/** Returns the URL and the text for sharing a home. */
export function toPropertyShare({ name = '', propertyType, city, urlName }: PropertyRecord) {
  const kind = propertyType?.toLowerCase() === 'hotel' ? 'hotel' : 'property'
  return {
    pageUrl: sitePage([kind, city?.urlName, urlName].join('/')),
    shareContent: shareText(i18n.t('accommodation.shareContent', { name })),
  }
}
