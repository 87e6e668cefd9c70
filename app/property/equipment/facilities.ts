import type { StayDurationType } from '@/core/constants'
import { backendText } from '@/core/texts/backendText'

import type { PropertyFacility, PropertyData } from '../record/records'

const MAX_HIGHLIGHTED = 5

/** Returns the facilities of the unit and its building, and the ones to highlight. */
export function facilitiesOf({ facilities = [], building }: PropertyData, stay: StayDurationType) {
  const all = facilities.filter(facility => stay === 'daily' || !isFree(facility))
  const allBuilding = building?.facilities ?? []
  return { all, highlighted: highlighted(all), allBuilding, highlightedBuilding: highlighted(allBuilding) }
}

/** Whether a facility has "free" in its name. Only daily stays include such facilities. */
const isFree = ({ name }: PropertyFacility) => backendText(name, 'en').toLowerCase().includes('free')

/** Returns the first facilities that have a picture, beginning with the favourites. */
function highlighted(facilities: PropertyFacility[]): PropertyFacility[] {
  const pictured = facilities.filter(({ image }) => image?.c_largeUrl)
  const favourites = pictured.filter(({ favorite }) => favorite)
  return [...favourites, ...pictured.filter(({ favorite }) => !favorite)].slice(0, MAX_HIGHLIGHTED)
}
