import { makeQuery, segmentOf, sitePage } from '@/core/address'
import { UTM } from '@/core/constants'
import { formatDay } from '@/core/day'
import { envConfig } from '@/core/environment'
import { shareText } from '@/core/shareText'
import { i18n } from '@/core/texts/i18n'

import type { PromotionRecord } from './types'

/** The page of a promotion on the brand's site; nothing for one without a name. */
export function landingAddress(urlName?: string) {
  const name = segmentOf(urlName)
  return name && sitePage(`en/special/${name}`)
}

type Shared = Pick<PromotionRecord, 'urlName' | 'title' | 'shareContent' | 'formattedTimeEnd'>

/** Where a shared promotion leads, and what is said of it. */
export function shareOf({ urlName, title, shareContent, formattedTimeEnd }: Shared) {
  const { SOURCE, MEDIUM, CAMPAIGN } = UTM.SHARE_LANDING
  const address = landingAddress(urlName)
  const timeEnd = formattedTimeEnd && formatDay(formattedTimeEnd.slice(0, 8), i18n.locale)
  const text = timeEnd ? i18n.t('promotion.shareContent', { title, site: siteName(), timeEnd }) : title
  return {
    pageUrl: address && address + makeQuery({ utm_source: SOURCE, utm_medium: MEDIUM, utm_campaign: CAMPAIGN }),
    shareContent: shareText(shareContent || text),
  }
}

/** "Rumora.example" */
function siteName() {
  const [host = ''] = envConfig.WEBSITE_URL.replace(/^www[.]/, '').split('/')
  return host.charAt(0).toUpperCase() + host.slice(1)
}
