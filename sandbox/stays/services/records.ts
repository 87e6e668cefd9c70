/*
 * Defines the services, charges and work orders with which the sandbox starts, each built by a
 * small helper that fills in the defaults. The collections receive functions, so that dates are
 * worked out from the sandbox clock when the records are built. Records refer to each other by ids
 * that `idOf` derives from a code, so a code used in two places has to stay the same in both.
 */
import { day, HOUR, startOf } from '../../core/clock'
import { collection } from '../../core/collection'
import { idOf } from '../../core/id'
import type { Charge, Package, Service, WorkOrder } from './types'

/**
 * Shared by `internet` and `modem`, which can therefore be told apart only by their codes, not by
 * their task.
 */
const MODEM = 'pengantaran modem rental (add on)'

interface Overrides extends Partial<Service> {
  /** The name by which the app identifies the service. */
  task: string
  category?: string
}

const service = (code: string, name: string, price: number, en: string, id: string, overrides: Overrides): Service => {
  // `task` and `category` end up inside `item` and are kept out of the service itself. The
  // remaining fields are spread last, so they replace defaults such as `points: 1`.
  const { task, category = 'housekeeping', ...fields } = overrides
  return {
    _id: idOf('services', code),
    code,
    pmsItemId: idOf('pms', code),
    name,
    description: { en, id },
    price,
    points: 1,
    recurring: false,
    monthlyGeneralTaskNotification: 0,
    item: { name, generalTaskType: task, subCategory: category, generalTaskMonthlyRecurringDay: 0 },
    ...fields,
  }
}

/** Creates packages with their prices for a month and for a day. */
const packages = (...sizes: [name: string, month: number, day: number][]): Package[] =>
  sizes.map(([name, month, day]) => ({ _id: idOf('packages', `${name} ${month}`), name, month, day }))

/**
 * The codes `cleaning`, `ac` and `mites` have to match `visitKinds`, since visits look up their
 * service by kind. `modem` and `linen` have no delivery, so `buyService` refuses them. Services
 * with packages have the price 0 because the chosen package sets the amount.
 */
export const services = collection<Service>('services', () => [
  service(
    'cleaning',
    'Cleaning',
    200_000,
    'Four visits of our housekeeper: floors, kitchen, bathroom and fresh linen.',
    'Empat kunjungan petugas kebersihan kami: lantai, dapur, kamar mandi, dan seprai bersih.',
    { task: 'cleaning', points: 4 },
  ),
  service('ac', 'AC Cleaning', 75_000, 'One air conditioner, washed and tested.', 'Satu unit AC, dicuci dan diuji.', {
    task: 'cleaning ac',
  }),
  service(
    'mites',
    'Mite Treatment',
    350_000,
    'Mattresses and sofas, cleaned of mites and dust.',
    'Kasur dan sofa, dibersihkan dari tungau dan debu.',
    { task: 'tungau treatment' },
  ),
  service(
    'internet',
    'Internet Package',
    0,
    'A modem for the rest of your stay.',
    'Modem untuk sisa masa menginap Anda.',
    { task: MODEM, category: 'internet', subItem: packages(['20 GB', 150_000, 10_000], ['50 GB', 250_000, 15_000]) },
  ),

  service('modem', 'Modem Rental', 0, 'The modem is ready when you arrive.', 'Modem sudah siap saat Anda tiba.', {
    task: MODEM,
    category: 'internet',
    subItem: packages(['10 GB', 100_000, 8000], ['30 GB', 180_000, 12_000], ['60 GB', 280_000, 18_000]),
  }),
  service(
    'linen',
    'Linen with Weekly Cleaning',
    300_000,
    'Fresh linen and a visit of our housekeeper each week.',
    'Seprai bersih dan kunjungan petugas kebersihan setiap minggu.',
    { task: 'linen', recurring: true, points: 4 },
  ),
])

const bill = (code: string, note: string, totalAmount: number, due: number): Charge => ({
  _id: idOf('charges', code),
  order: 'RMX20001',
  kind: 'bill',
  note,
  totalAmount,
  dueDate: day(due),
  paid: false,
})

/**
 * The code `WO2` gives this charge the id that the work order of the same name refers to.
 */
export const charges = collection<Charge>('charges', () => [
  bill('electricity', 'Electricity', 412_500, 5),
  bill('water', 'Water', 86_000, 9),
  { ...bill('WO2', 'New shower head', 125_000, 3), kind: 'work' },
])

/**
 * The number is made from the two letters of the id and its padded rest: "WO1" becomes "WO-0001".
 * Without `at`, the reply shows no date.
 */
const workOrder = (id: string, remark: string, overrides: Partial<WorkOrder> = {}): WorkOrder => ({
  id,
  wo_no: `${id.slice(0, 2)}-${id.slice(2).padStart(4, '0')}`,
  order: 'RMX20001',
  remark,
  wo_status: 'New',
  engineerName: '',
  ...overrides,
})

export const workOrders = collection<WorkOrder>(
  'workOrders',
  () => [
    workOrder('WO1', 'The bedroom lamp flickers', {
      wo_status: 'Scheduled',
      at: startOf(day(1)) + 10 * HOUR,
      engineerName: 'Agus',
    }),
    workOrder('WO2', 'The shower leaks', {
      wo_status: 'Assigned',
      at: startOf(day(0)) + 14 * HOUR,
      engineerName: 'Bambang',
      charge: idOf('charges', 'WO2'),
    }),
    workOrder('WO3', 'The wardrobe door hangs', {
      wo_status: 'Completed',
      at: startOf(day(-6)) + 9 * HOUR,
      engineerName: 'Agus',
    }),
    workOrder('WO4', 'The kitchen tap drips'),
  ],
  'id',
)
