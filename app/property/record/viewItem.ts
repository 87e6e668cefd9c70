import type { AppThunk } from '@/core/state/redux'
import { firebase } from '@/platform/firebase'

import { displayPriceNames } from './profile'
import type { PropertyData } from './records'

/** Logs that the user has viewed a home, with the searched stay. */
export const logViewItem =
  (property: PropertyData): AppThunk =>
  (_, getState) => {
    const { searchReducer, accommodationReducer } = getState()
    const { checkInDate, checkOutDate, stayDurationType, nights, numberOfGuests } = searchReducer.search
    const { name, area, city, country, propertyManagementType } = property
    const places = [property, area, city, country].map(place => place?.name)
    const destination = places.every(Boolean) ? places.join(', ') : undefined
    firebase.analytics().logEvent('view_item', {
      travel_class: propertyManagementType,
      content_type: propertyManagementType,
      item_category: property.propertyType,
      item_name: name,
      item_id: property.genId,
      origin: 'Indonesia',
      search_term: accommodationReducer.selectedAccommodation?.fromSearch ? destination : undefined,
      destination,
      start_date: checkInDate,
      end_date: checkOutDate,
      currency: 'IDR',
      value: property[displayPriceNames[stayDurationType]],
      number_of_nights: nights,
      number_of_rooms: 1,
      number_of_passengers: numberOfGuests,
    })
  }
