import type { SelectedAddOn } from '@/property/types'

import type { AddOnItem } from '../../types'

/** The details of a stay that determine the price of its add-ons. */
export interface AddOnStay {
  isMonthly?: boolean
  isYearly?: boolean
  numberOfMonths?: number
  numberOfDays?: number
  /** The payment plan. Its `duration` is the length of the stay in months. */
  installmentData?: { duration?: number }
}

/** The price of the chosen add-ons for the whole stay, in rupiah. */
export const addOnTotal = (addOns: AddOnItem[], chosen: SelectedAddOn[], stay: AddOnStay) =>
  chosen.reduce((sum, { _id, parent_id }) => {
    const addOn = addOns.find(addOn => addOn._id === (parent_id ?? _id))
    if (!addOn) return sum
    const { price = 0, subItem = [] } = addOn
    if (addOn.isRecurring && addOn.is_rent_modem === undefined) return sum + price * unitsOf(stay)
    return sum + (parent_id ? (subItem.find(variant => variant._id === _id)?.price ?? 0) : price)
  }, 0)

function unitsOf({ isMonthly, isYearly, numberOfMonths = 0, numberOfDays = 0, installmentData }: AddOnStay): number {
  const months = installmentData?.duration || numberOfMonths
  if (isYearly) return Math.floor(months / 12)
  return isMonthly ? months : numberOfDays
}

/** The lower-case names of add-ons that an extension must keep. */
const FIXED = ['internet package', 'linen with weekly cleaning']

/**
 * Whether an extension must keep an add-on. `earlier` has the lower-case names of the add-ons in the extended booking.
 */
export function isFixed({ item, subItem = [] }: AddOnItem, earlier: string[]): boolean {
  const name = item?.name?.toLowerCase() ?? ''
  const names = subItem.length > 0 ? subItem.map(variant => variant.name?.toLowerCase() ?? '') : [name]
  return FIXED.includes(name) && names.some(name => earlier.includes(name))
}
