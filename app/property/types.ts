/** The property that was opened, as its opener knows it; the two names lead to its record. */
export interface SelectedAccommodation {
  urlName?: string
  city?: { urlName: string }
}

/** A property of a home list; each section reads the rest of its record. */
interface HomeProperty {
  _id: string
}

/** One city tab of a home list. */
export interface HomeCityGroup {
  _id: string
  name: string
  hotels: HomeProperty[]
  status: string
  priority: number
}

/** How deals arrive: by the name of their city group. */
export type DealMap = Record<string, { _id: string; properties?: HomeProperty[] }>
