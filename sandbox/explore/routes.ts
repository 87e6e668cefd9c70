import { day } from '../core/clock'
import { route, success } from '../core/route'
import { count, oneOf, text } from '../core/schema'
import { weeklyDealsEnd } from '../core/settings'
import { firstFreeDayIn } from '../property/availability'
import { couponCalled } from '../property/coupons'
import { activeProperties, propertyCalled, propertyWithId } from '../property/records'
import { buildingReply, displayPrices, propertyReply } from '../property/replies'
import { fromPrice } from '../property/rules'
import type { Property } from '../property/types'
import { cityLabel, placeCalled, places } from '../search/records'
import { chosenFor, videos } from './records'
import { groupsOf } from './rules'

const YEAR = 365

const period = oneOf('daily', 'weekly', 'monthly')

route('GET', 'api', 'hotels/homepageDeals', { key: 'app', type: period }, ({ query, origin }) => {
  const hasDeal = ({ deals }: Property) => deals.some(({ period }) => period === query.type)
  const groups = groupsOf(activeProperties().filter(hasDeal)).map(({ _id, name, members }) => {
    const properties = members.sort(byNight).map(property => dealReply(property, query.type, origin))
    return [name, { _id, properties }]
  })
  return success(Object.fromEntries(groups), query.type === 'weekly' ? { endDate: weeklyDealsEnd() } : {})
})

const nightOf = ({ rooms }: Property) => rooms[0]?.night ?? 0

const byNight = (a: Property, b: Property) => nightOf(a) - nightOf(b)

function dealReply(property: Property, type: string, origin: string) {
  const code = property.deals.find(({ period }) => period === type)?.coupon ?? ''
  const { discountType, percentage, maxDiscount, amount } = couponCalled(code)
  const availMonthlyOn = firstFreeDayIn(property.rooms, { checkin: day(0), nights: 30, maxDelay: YEAR })
  return {
    ...propertyReply(property, origin),
    // The app subtracts the discount of the deal by itself.
    ...displayPrices(stay => fromPrice(property.rooms, stay)),
    discountType,
    percentage,
    maxDiscount,
    amount,
    availMonthlyOn,
  }
}

/**
 * The lists that are not grouped by city. The keys are the paths of the lists, and each function decides whether a home
 * belongs to the list.
 */
const lists: Record<string, (property: Property) => boolean> = {
  'hotels/homepageRumoraPremium': ({ badge }) => badge === 'RUMORA PREMIUM',
  'propertyThemes/didIvaz': ({ promotions }) => promotions.includes('didivaz'),
  'landingpages/recommendation': ({ genId }) => chosenFor('apartments').includes(genId),
}

for (const [path, belongs] of Object.entries(lists)) {
  route('GET', 'api', path, { key: 'app', 'type?': oneOf('monthly') }, ({ origin }) =>
    success(
      activeProperties()
        .filter(belongs)
        .map(property => propertyReply(property, origin)),
    ),
  )
}

for (const [path, list] of [
  ['handpickedAccommodations', 'apartments'],
  ['handpickedAccommodationsHouse', 'houses'],
] as const) {
  route('GET', 'api', path, { key: 'app' }, ({ origin }) => {
    const groups = groupsOf(chosenFor(list).map(propertyCalled))
    return success(
      groups.map(({ _id, name, members }, index) => ({
        _id,
        name,
        hotels: members.map(property => propertyReply(property, origin)),
        status: 'active',
        priority: index + 1,
      })),
    )
  })
}

route('GET', 'api', 'hotels/getFlashSaleProperties', { key: 'app' }, ({ origin }) => {
  const onSale = activeProperties().filter(({ deals }) => deals.some(({ period }) => period === 'daily'))
  return success(
    onSale.map(property => {
      const reply = dealReply(property, 'daily', origin)
      return { ...reply, normalPrice: reply.displayPrice }
    }),
  )
})

route('GET', 'api', 'hotels/getPopularBuildingsGroupByCity', { key: 'app' }, ({ origin }) => {
  const buildings = chosenFor('buildings').map(placeCalled)
  const groups = groupsOf(buildings.map(building => ({ ...building, city: building.parent ?? building._id })))
  return success(
    groups.map(({ name, members }) => ({
      name,
      buildings: Object.fromEntries(members.map(building => [building._id, buildingReply(building, origin)])),
    })),
  )
})

route('GET', 'api', 'hotels/getBuildingsByCity', { key: 'app', cityId: text }, ({ query, origin }) =>
  success(
    places
      .filter(({ category, parent }) => category === 'Building' && parent === query.cityId)
      .map(building => buildingReply(building, origin)),
  ),
)

route('GET', 'api', 'hotels/getBudgetList', { key: 'app' }, () =>
  success(Object.fromEntries(chosenFor('budget').map(urlName => [urlName, cityLabel(placeCalled(urlName)._id)]))),
)

route('GET', 'api', 'livingLikeVuzarozar/listForFront', { key: 'app', 'page?': count }, ({ origin }) =>
  success(
    videos.map(({ property, influencerUsername }) => {
      const hotel = propertyReply(propertyWithId(property), origin)
      return {
        imageUrl: `${origin}/files/films/${influencerUsername}.jpg`,
        videoUrl: `${origin}/files/films/${influencerUsername}.mp4`,
        influencerUsername,
        hotel,
      }
    }),
  ),
)
