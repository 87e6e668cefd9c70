import { calculateStayDuration } from '@/core/time/stayDuration'

import type { Stay } from '../../property/rules'
import type { StayType } from '../../property/types'
import type { Fee } from '../types'
import type { Package, Service } from './types'

/** Returns the price of a package for a stay. Whole months and the remaining days have different prices. */
export function packagePrice({ month, day }: Pick<Package, 'month' | 'day'>, { checkin, checkout }: Stay) {
  const { numberOfMonths, numberOfDays } = calculateStayDuration(checkin, checkout)
  return {
    total: month * numberOfMonths + day * numberOfDays,
    monthlyDetail:
      numberOfMonths > 0 ? { price: month, count: numberOfMonths, total: month * numberOfMonths } : undefined,
    dailyDetail: numberOfDays > 0 ? { price: day, count: numberOfDays, total: day * numberOfDays } : undefined,
  }
}

/** Returns the price of an add-on without packages for a whole stay. */
export function addOnPrice({ price, recurring }: Pick<Service, 'price' | 'recurring'>, type: StayType, stay: Stay) {
  if (!recurring || type === 'daily') return price
  const { numberOfMonths } = calculateStayDuration(stay.checkin, stay.checkout)
  return price * Math.max(1, type === 'monthly' ? numberOfMonths : Math.floor(numberOfMonths / 12))
}

/** Returns the fees for the chosen add-ons. `ids` contains the ids of add-ons or of their packages. */
export function addOnFees(ids: string[], offered: Service[], type: StayType, stay: Stay): Fee[] {
  const choices = offered.flatMap(({ subItem, ...service }) =>
    subItem
      ? subItem.map(({ _id, name, ...prices }) => ({
          _id,
          name: `${service.name} ${name}`,
          amount: packagePrice(prices, stay).total,
        }))
      : [{ _id: service._id, name: service.name, amount: addOnPrice(service, type, stay) }],
  )
  return choices
    .filter(({ _id }) => ids.includes(_id))
    .map(({ _id, name, amount }) => ({ title: name, amount, type: 'Additional Item', hotelAdditionalItemId: _id }))
}
