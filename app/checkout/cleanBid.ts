import { cleanLists } from '@/core/http/result'
import type { Bid } from '@/stays/shared/bid'

const isAny = () => true

/** Cleans the record of a bid, so that an incomplete list does not break the checkout. */
export function cleanBid(record: Bid): Bid {
  const bid = cleanLists(record, { selectedHotels: isAny })
  const { selectedHotels, payment, installmentData } = bid
  return {
    ...bid,
    ...(selectedHotels && { selectedHotels: selectedHotels.map(home => cleanLists(home, { additionalFees: isAny })) }),
    ...(payment && { payment: cleanLists(payment, { coupons: isAny, points: isAny }) }),
    ...(installmentData && { installmentData: cleanLists(installmentData, { installments: isAny }) }),
  }
}
