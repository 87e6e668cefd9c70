import type { StayDurationType } from '@/core/constants'
import { backendText } from '@/core/texts/backendText'

import type { PropertyFacility, PropertyData } from '../record/records'

const MAX_HIGHLIGHTED = 5

/** The facilities of the unit and its building, and those that are shown first. */
export function facilitiesOf({ facilities = [], building }: PropertyData, stay: StayDurationType) {
  const all = facilities.filter(facility => stay === 'daily' || !isFree(facility))
  const allBuilding = building?.facilities ?? []
  return { all, highlighted: highlighted(all), allBuilding, highlightedBuilding: highlighted(allBuilding) }
}

/** Facilities called "free" are only free for daily stays. */
const isFree = ({ name }: PropertyFacility) => backendText(name, 'en').toLowerCase().includes('free')

/** The facilities that have a picture, the favourite ones first. */
function highlighted(facilities: PropertyFacility[]): PropertyFacility[] {
  const pictured = facilities.filter(({ image }) => image?.c_largeUrl)
  const favourites = pictured.filter(({ favorite }) => favorite)
  return [...favourites, ...pictured.filter(({ favorite }) => !favorite)].slice(0, MAX_HIGHLIGHTED)
}
