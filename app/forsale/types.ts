/** A destination of the for-sale search. */
export interface BuySellLocation {
  id: string
  name: string
  propertiesNearby: number
  category: string
  urlName: string
}

export interface Facility {
  _id: string
  name: string
}
