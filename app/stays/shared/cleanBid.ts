import { cleanLists, isAny } from '@/core/http/result'

interface BidLists {
  selectedHotels?: { additionalFees?: unknown }[]
  payment?: { coupons?: unknown; points?: unknown }
  installmentData?: { installments?: unknown }
}

/** Cleans the record of a bid, so that an incomplete list does not break a screen. */
export function cleanBid<Item extends BidLists>(record: Item): Item {
  const bid = cleanLists<BidLists>(record, { selectedHotels: isAny })
  const { selectedHotels, payment, installmentData } = bid
  return {
    ...record,
    ...(selectedHotels && { selectedHotels: selectedHotels.map(home => cleanLists(home, { additionalFees: isAny })) }),
    ...(payment && { payment: cleanLists(payment, { coupons: isAny, points: isAny }) }),
    ...(installmentData && { installmentData: cleanLists(installmentData, { installments: isAny }) }),
  }
}
