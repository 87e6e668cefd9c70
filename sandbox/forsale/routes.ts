import { route, success } from '../core/route'
import { groupsOf } from '../explore/rules'
import { facilities } from '../property/facilities'
import { facilityReply, photosOf } from '../property/replies'
import { destinationWith } from '../search/destination'
import { placeLabel, placeWithId, places } from '../search/records'
import { mortgageBanks, saleProperties, type SaleProperty } from './records'

/** All destinations at once: the app looks through them by itself. */
route('GET', 'second', 'autocomplete', { key: 'second' }, () => {
  const active = saleProperties.filter(({ status }) => status !== 'sold')
  const fromPlaces = places
    .filter(({ category }) => category !== 'google' && category !== 'Kompleks')
    .map(({ _id, name, urlName, category, parent }) => ({
      _id,
      name,
      subname: parent && placeWithId(parent).name,
      propertycount: active.filter(destinationWith(_id).holds).length,
      category,
      urlname: urlName,
    }))
  const fromProperties = active.map(({ _id, name, urlName, propertyType, city }) => ({
    _id,
    name,
    subname: placeWithId(city).name,
    propertycount: 1,
    category: propertyType === 'hotel' ? 'Hotel' : 'Property',
    urlname: urlName,
  }))
  return success([...fromPlaces, ...fromProperties])
})

route('GET', 'second', 'facility/get', { key: 'second' }, ({ origin }) => ({
  code: 200,
  data: facilities.map(facility => facilityReply(facility, origin)),
}))

route('GET', 'second', 'kpr/get', { key: 'second' }, () => success(mortgageBanks))

route('GET', 'second', 'recommended', { key: 'second' }, ({ origin }) => {
  const recommended = saleProperties
    .filter(({ priority }) => priority > 0)
    .sort((one, other) => other.priority - one.priority)
  return success(
    groupsOf(recommended).map(({ name, members }) => ({
      name,
      hotels: members.map(property => saleReply(property, origin)),
    })),
  )
})

/** As every list carries it. */
function saleReply(property: SaleProperty, origin: string) {
  const { _id, genId, name, urlName, propertyType, furnished, city, area, displayPrice, fixedPrice } = property
  return {
    _id,
    genId,
    name,
    urlName,
    propertyType,
    furnished,
    city: placeLabel(city),
    area: placeLabel(area),
    profilePicture: photosOf(property, origin)[0],
    displayPrice,
    fixedPrice,
    ...property.gaps,
  }
}
