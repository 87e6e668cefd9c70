import { collection } from '../core/collection'
import type { Gaps } from '../core/gaps'
import { idOf } from '../core/id'

export interface Facility {
  _id: string
  name: string
  /** Highest first. */
  priority: number
  favorite: boolean
  gaps?: Gaps
}

/** The app's filter has these ids built in. */
const idsInTheApp: Record<string, string> = {
  Playground: '56c29a3c8f8c6f865c513a82',
  'Swimming Pool': '5853b075d20b1747a4e8a35f',
  'Fitness Center': '542e66811d309deb0800001f',
  'Jogging Track': '5846397f9053d333f03bb121',
  'Mall Access': '5909add02bb5054cc7fa79d9',
  Microwave: '57ba676800d8e5d419f7b475',
  'Washing Machine': '5755114ece24f58714b98ce2',
  'Water Heater': '56c299fe91cf0f3772cbf912',
  'Sofa Bed Single': '58466bb11fb15d3407ed24ad',
  Oven: '5a4f2b213241a761f5553cb2',
  Bathtub: '57ba677300d8e5d419f7b476',
}

export const buildingFacilities = [
  'Swimming Pool',
  'Fitness Center',
  'Playground',
  'Mall Access',
  '24-Hour Security',
  'Parking',
  'Minimarket',
  'Jogging Track',
  'Laundry',
  'Restaurant',
  'Sauna',
  'Basketball Court',
  'BBQ Area',
]

export const unitFacilities = [
  'Free Wifi',
  'Air Conditioner',
  'Television',
  'Refrigerator',
  'Water Heater',
  'Kitchen Set',
  'Washing Machine',
  'Microwave',
  'Balcony',
  'Sofa Bed Single',
  'Oven',
  'Bathtub',
]

export const facilityId = (name: string) => idsInTheApp[name] ?? idOf('facilities', name)

export const facilities = collection<Facility>('facilities', () =>
  [...buildingFacilities, ...unitFacilities].map((name, index, { length }) => ({
    _id: facilityId(name),
    name,
    priority: length - index,
    favorite: [...buildingFacilities.slice(0, 5), ...unitFacilities.slice(0, 5)].includes(name),
    gaps: name === 'BBQ Area' ? { image: null } : undefined,
  })),
)
