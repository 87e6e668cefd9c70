import { addMonths, type Day } from '@/core/time/day'

import { day } from '../core/clock'
import { collection } from '../core/collection'
import { idOf } from '../core/id'
import { propertyCalled, propertyWithId } from '../property/records'

/** A home that a user buys in monthly instalments. Amounts are in rupiah. */
interface InstalmentSale {
  _id: string
  genId: string
  /** The `genId` of the user. */
  user: string
  /** The id of the property. */
  property: string
  rentPrice: number
  startDate: Day
  endDate: Day
  items: { _id: string; customerRate: number; dueDate: Day; status: 'PAID' | 'NEEDPAYMENT' | 'PENDING' }[]
}

export const instalmentSales = collection<InstalmentSale>('sales', () => {
  const start = addMonths(day(5), -2)
  const statuses = ['PAID', 'PAID', 'NEEDPAYMENT', 'PENDING', 'PENDING', 'PENDING'] as const
  return [
    {
      _id: idOf('sales', 'CIC001'),
      genId: 'CIC001',
      user: 'budi',
      property: propertyCalled('BUN11')._id,
      rentPrice: 48_000_000,
      startDate: start,
      endDate: addMonths(start, statuses.length),
      items: statuses.map((status, index) => ({
        _id: idOf('sales', `CIC001 ${index}`),
        customerRate: 8_000_000,
        dueDate: addMonths(start, index),
        status,
      })),
    },
  ]
})

/** Returns a sale as the list of current orders shows it. */
export const instalmentSaleEntry = ({ _id, rentPrice, startDate, endDate, items }: InstalmentSale) => ({
  _id,
  rentPrice,
  startDate,
  endDate,
  installmentSaleItems: items.map(({ status, customerRate, dueDate }) => ({ status, customerRate, dueDate })),
})

export const instalmentSaleReply = ({
  _id,
  genId,
  property,
  rentPrice,
  startDate,
  endDate,
  items,
}: InstalmentSale) => ({
  _id,
  orderId: genId,
  genId,
  rentPrice,
  propertyAddress: propertyWithId(property).address,
  startDate,
  endDate,
  installments: items.map(({ _id, ...item }) => ({ ...item, miscPayment: { genId: _id } })),
})
