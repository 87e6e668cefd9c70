import { Answer, route } from '../core/route'
import { countries } from '../search/countries'
import { places } from '../search/records'
import { photograph } from '../pictures/photograph'

/** Where a place of the map service is. */
route('GET', 'places', 'places/:id', {}, ({ params }) => {
  const place = places.find(({ _id }) => _id === params.id)
  if (!place) return new Answer({ error: { code: 404, message: 'Not found', status: 'NOT_FOUND' } }, {}, 404)
  const country = countries.find(({ _id }) => _id === place.country)
  const [longitude, latitude] = place.coordinates
  return {
    location: { latitude, longitude },
    formattedAddress: `${place.name}, ${country?.name}`,
    addressComponents: [{ longText: country?.name, shortText: country?.code, types: ['country', 'political'] }],
  }
})

/** A picture of the streets around a position. */
route('GET', 'maps', 'api/staticmap', {}, ({ query }) => {
  const [width = 600, height = 300] = String(query.size).split('x').map(Number)
  return photograph({ kind: 'map', seed: String(query.center), width, height })
})
