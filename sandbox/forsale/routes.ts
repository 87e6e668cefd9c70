import { findOne } from '../core/collection'
import { bareSuccess, route, success } from '../core/route'
import { count, number, oneOf, text } from '../core/schema'
import { groupsOf } from '../explore/rules'
import { facilities } from '../property/facilities'
import { facilityChoice } from '../property/replies'
import { translated } from '../property/translation'
import { destinationWith } from '../search/destination'
import { placeLabel, placeWithId, places } from '../search/records'
import { mortgageBanks, saleProperties } from './records'
import { saleDetailReply, saleHitReply, saleReply } from './replies'
import { saleResults } from './rules'

/** Returns all destinations at once, because the app itself searches through them. */
route('GET', 'second', 'autocomplete', { key: 'second' }, () => {
  const active = saleProperties.filter(({ status }) => status !== 'sold')
  const fromPlaces = places
    .filter(({ category }) => category !== 'google' && category !== 'Kompleks')
    .map(({ _id, name, urlName, category, parent }) => ({
      _id,
      name,
      subname: parent && placeWithId(parent).name,
      propertycount: active.filter(destinationWith(_id).contains).length,
      category,
      urlname: urlName,
    }))
  const fromProperties = active.map(({ _id, name, urlName, propertyType, city }) => ({
    _id,
    name,
    subname: placeWithId(city).name,
    category: propertyType === 'hotel' ? 'Hotel' : 'Property',
    urlname: urlName,
  }))
  return success([...fromPlaces, ...fromProperties])
})

route('GET', 'second', 'facility/get', { key: 'second' }, ({ origin }) => ({
  code: 200,
  data: facilities.map(facility => facilityChoice(facility, origin)),
}))

route('GET', 'second', 'kpr/get', { key: 'second' }, () =>
  bareSuccess(
    mortgageBanks.map(bank => ({
      ...bank,
      interestRates: bank.interestRates.map(rate => ({ ...rate, label: translated(rate.label) })),
    })),
  ),
)

route('GET', 'second', 'recommended', { key: 'second' }, ({ origin }) => {
  const recommended = saleProperties
    .filter(({ priority }) => priority > 0)
    .sort((one, other) => other.priority - one.priority)
  return success(
    groupsOf(recommended).map(({ name, members }) => ({
      name: name.replace(' Kota', ''),
      hotels: members.map(property => saleReply(property, origin)),
    })),
  )
})

const search = {
  page: count,
  'destination?': text,
  'destinationCategory?': text,
  'destinationId?': text,
  'destinationUrlName?': text,
  'longitude?': number,
  'latitude?': number,
  sortBy: oneOf('price', 'rating', ''),
  sortOrder: oneOf(1, -1, ''),
  'furnished?': text,
  'bedroom?': text,
  'propertyType?': text,
  'priceType?': text,
  'minPrice?': number,
  'maxPrice?': number,
  'facility?': text,
}

route('GET', 'second', 'property/get', { key: 'second', ...search }, ({ query, origin }) => {
  const { hits, hasMore, atAnyPrice, point } = saleResults(query)
  const prices = atAnyPrice.map(({ displayPrice }) => displayPrice).filter(price => price > 0)
  const buildings = new Set(atAnyPrice.flatMap(({ building = [] }) => building))
  return {
    code: 200,
    data: {
      data: hits.map(property => saleHitReply(property, origin, point)),
      next: hasMore,
      filter: {
        minPrice: prices.length > 0 ? Math.min(...prices) : 0,
        maxPrice: Math.max(0, ...prices),
        areas: [...new Set(atAnyPrice.map(({ area }) => area))].map(placeLabel),
        buildings: [...buildings].map(placeLabel),
      },
    },
  }
})

route('GET', 'second', 'property/get/:urlName', { key: 'second' }, ({ params, origin }) =>
  bareSuccess(saleDetailReply(findOne(saleProperties, { urlName: params.urlName }), origin)),
)
