import { activeProperties } from '../property/records'
import type { Property } from '../property/types'
import { countries } from './countries'
import { destinationWith } from './destination'
import { placeWithId, places, type Place } from './records'

const DEFAULT_CITIES = 6

/** The maximum number of suggested homes. */
const MAX_PROPERTIES = 10

/** Returns the places and homes with this text in their names, or the first cities if the text is empty. */
export function suggestionsFor(text: string) {
  const wanted = text.trim().toLowerCase()
  const active = activeProperties()
  const ofPlace = (place: Place) => ({
    id: place._id,
    name: place.name,
    hl_name: highlighted(place.name, wanted),
    sub_name: parentName(place),
    category: place.category,
    hotelCount: active.filter(destinationWith(place._id).contains).length,
    ...place.gaps,
  })
  if (wanted === '') return places.slice(0, DEFAULT_CITIES).map(ofPlace)

  const isMeant = ({ name }: { name: string }) => name.toLowerCase().includes(wanted)
  const ofProperty = ({ _id, name, urlName, propertyType, area, city, network }: Property) => ({
    id: _id,
    name,
    hl_name: highlighted(name, wanted),
    sub_name: placeWithId(area).name,
    category: propertyType === 'hotel' ? 'Hotel' : 'Property',
    hotelCount: 1,
    urlName,
    cityUrlName: placeWithId(city).urlName,
    expediaId: network?.id,
  })
  return [...places.filter(isMeant).map(ofPlace), ...active.filter(isMeant).slice(0, MAX_PROPERTIES).map(ofProperty)]
}

/** Returns the name of the city that a place belongs to, or of the country that a city belongs to. */
const parentName = ({ parent, country }: Place) =>
  parent === undefined ? countries.find(({ _id }) => _id === country)?.name : placeWithId(parent).name

function highlighted(name: string, words: string): string {
  if (words === '') return name
  const start = name.toLowerCase().indexOf(words)
  const end = start + words.length
  return `${name.slice(0, start)}<em>${name.slice(start, end)}</em>${name.slice(end)}`
}
