import { route, success } from '../core/route'
import { facilities } from '../property/facilities'
import { facilityReply } from '../property/replies'
import { destinationWith } from '../search/destination'
import { placeWithId, places } from '../search/records'
import { saleProperties } from './records'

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
