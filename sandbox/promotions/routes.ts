import { daysBetween, formatDayDashed } from '@/core/time/day'
import { calculateStayDuration } from '@/core/time/stayDuration'

import { day } from '../core/clock'
import { findOne } from '../core/collection'
import { escapeText } from '../core/escapeText'
import { localised } from '../core/language'
import { webPage } from '../core/page'
import { Refused, route, success } from '../core/route'
import { anything, count, date, number, oneOf, text } from '../core/schema'
import { activeProperties } from '../property/records'
import type { Property } from '../property/types'
import { passesFilters } from '../search/filters'
import { placeWithId } from '../search/records'
import { hitOf } from '../search/rules'
import { promotions, pushes } from './records'
import { bannerOf, promotedReply, promotionReply } from './replies'

const PAGE_SIZE = 6

route('GET', 'api', 'promotions', { key: 'app' }, ({ origin }) =>
  success(promotions.filter(({ listed }) => listed).map(promotion => promotionReply(promotion, origin))),
)

/** Returns the promotion with this name. Throws if there is none or if it has ended. */
function runningPromotion(urlName: string) {
  const promotion = promotions.find(one => one.urlName === urlName && one.status === 'active')
  if (!promotion) throw new Refused(localised('There is no such promotion', 'Promo ini tidak ada'))
  return promotion
}

route('GET', 'api', 'landingPages/getByUrlName', { key: 'app', urlName: text }, ({ query, origin }) =>
  success(promotionReply(runningPromotion(query.urlName), origin)),
)

/** Returns the few fields of a promotion that describe its web page. */
route('GET', 'api', 'landingPages/checkPromotion', { key: 'app', urlName: text }, ({ query, origin }) => {
  const promotion = promotionReply(runningPromotion(query.urlName), origin)
  const { title, title_en, urlName, formattedTimeEnd, shareDescription_en, imageMobile } = promotion
  return success({ title, title_en, urlName, formattedTimeEnd, shareDescription_en, imageMobile })
})

const wanted = {
  page: count,
  cityId: text,
  formattedCheckinDate: date,
  formattedCheckoutDate: date,
  promoId: text,
  'sortBy?': oneOf('price', 'rating'),
  'sortOrder?': oneOf(1, -1),
  provider: oneOf('all', 'rpm', 'rtr'),
  'sellType?': oneOf('Full Furnished', 'Unfurnished'),
  bottomPrice: number,
  upperPrice: number,
}

route('GET', 'api', 'hotels/ruvizezPromo', { key: 'app', ...wanted }, ({ query, origin }) => {
  const { urlName, promotedProperties } = findOne(promotions, { _id: query.promoId })
  const { page, cityId, formattedCheckinDate: checkin, formattedCheckoutDate: checkout, sortBy, sortOrder = 1 } = query
  const isYearly = promotedProperties[0]?.period === 'yearly'
  const isShort = calculateStayDuration(checkin, checkout).numberOfMonths === 0
  const period = isYearly ? 'yearly' : isShort ? 'daily' : 'monthly'

  const search = { ...query, stayDurationType: period, numberOfNights: daysBetween(checkin, checkout) }
  const hits = activeProperties()
    .filter(({ city, promotions }) => city === cityId && promotions.includes(urlName))
    .map(property => hitOf(property, search))
    .filter(hit => hit.price > 0 && hit.freeFrom === checkin && passesFilters(hit, search))
  if (sortBy === 'price') hits.sort((one, other) => sortOrder * (one.finalPrice - other.finalPrice))
  if (sortBy === 'rating') hits.sort((one, other) => sortOrder * (one.property.rating - other.property.rating))

  const end = page * PAGE_SIZE
  return success(
    hits.slice(end - PAGE_SIZE, end).map(hit => promotedReply(hit, period, origin)),
    { next: hits.length > end },
  )
})

route('GET', 'api', 'promoPushDetail/:code', { key: 'app' }, ({ params, origin, language }) => {
  const push = pushes.find(({ code }) => code === params.code)
  if (!push) throw new Refused(localised('There is no such message', 'Pesan ini tidak ada'))
  const page = promotions.find(({ urlName }) => urlName === push.landingPage)
  return success({
    title: push.title[language],
    desc: push.desc[language],
    landingPage: page && {
      title: page.title.id,
      title_en: page.title.en || undefined,
      urlName: page.urlName,
      imageMobile: bannerOf(page, page.title.id, origin),
      imageMobile_en: page.title.en ? bannerOf(page, page.title.en, origin) : undefined,
    },
  })
})

/** The page of a promotion on Rumora's website. Its links to homes open in the app. */
route('GET', 'rumora', 'en/special/:urlName', { '...': anything }, ({ params }) => {
  const promotion = promotions.find(({ urlName }) => urlName === params.urlName)
  if (!promotion) return webPage('Rumora', 'This promotion does not exist', '')
  const homes = activeProperties().filter(home => home.promotions.includes(promotion.urlName))
  const links = stayQueries().flatMap((query, index) => linkTo(homes[index], query))
  return webPage(
    'Rumora',
    promotion.title.en || promotion.title.id,
    `<p>${escapeText(promotion.intro.en)}</p>${links.join('')}`,
  )
})

/**
 * Returns three query strings for links to homes: without a stay, with the first day and length of a stay, and with all
 * details of a stay.
 */
const stayQueries = () => [
  '',
  `?checkIn=${formatDayDashed(day(7))}&nights=3`,
  `?checkIn=${formatDayDashed(day(7))}&checkOut=${formatDayDashed(day(9))}&searchType=daily&nights=2&guest=2`,
]

const linkTo = (home: Property | undefined, query: string) =>
  home
    ? [
        `<a class="button" href="/rumora/en/property/${placeWithId(home.city).urlName}/${home.urlName}${escapeText(query)}">
          ${escapeText(home.name)}</a>`,
      ]
    : []
