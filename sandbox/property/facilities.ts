import { collection } from '../core/collection'
import type { Gaps } from '../core/gaps'
import { idOf } from '../core/id'

export interface Facility {
  _id: string
  name: string
  nameInIndonesian: string
  /** The app shows facilities with a higher priority first. */
  priority: number
  favorite: boolean
  gaps?: Gaps
}

/** The ids of some facilities are fixed, because the app's filter contains the same ids. */
const facilityIdsInApp: Record<string, string> = {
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

const inBuildings = {
  'Swimming Pool': 'Kolam Renang',
  'Fitness Center': 'Pusat Kebugaran',
  Playground: 'Taman Bermain',
  'Mall Access': 'Akses ke Mal',
  '24-Hour Security': 'Keamanan 24 Jam',
  Parking: 'Tempat Parkir',
  Minimarket: 'Minimarket',
  'Jogging Track': 'Lintasan Joging',
  Laundry: 'Penatu',
  Restaurant: 'Restoran',
  Sauna: 'Sauna',
  'Basketball Court': 'Lapangan Basket',
  'BBQ Area': 'Area Barbeku',
}

const inUnits = {
  'Free Wifi': 'Wifi Gratis',
  'Air Conditioner': 'AC',
  Television: 'Televisi',
  Refrigerator: 'Kulkas',
  'Water Heater': 'Pemanas Air',
  'Kitchen Set': 'Peralatan Dapur',
  'Washing Machine': 'Mesin Cuci',
  Microwave: 'Microwave',
  Balcony: 'Balkon',
  'Sofa Bed Single': 'Sofa Bed',
  Oven: 'Oven',
  Bathtub: 'Bathtub',
}

export const buildingFacilities = Object.keys(inBuildings)
export const unitFacilities = Object.keys(inUnits)

export const facilityId = (name: string) => facilityIdsInApp[name] ?? idOf('facilities', name)

export const facilities = collection<Facility>('facilities', () =>
  Object.entries({ ...inBuildings, ...inUnits }).map(([name, nameInIndonesian], index, { length }) => ({
    _id: facilityId(name),
    name,
    nameInIndonesian,
    priority: length - index,
    favorite: [...buildingFacilities.slice(0, 5), ...unitFacilities.slice(0, 5)].includes(name),
    gaps: name === 'BBQ Area' ? { image: null } : undefined,
  })),
)
