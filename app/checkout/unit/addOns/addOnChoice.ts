import type { SelectedAddOn } from '@/property/types'

import type { AddOnItem, AddOnVariant } from '../../types'

/** The lower-case task types of add-ons that are ticked by default in a new booking. */
const AUTOMATIC = ['cleaning', 'pengantaran modem rental (add on)']

/**
 * What is booked for an add-on: the chosen variant, by default the first one, or the add-on itself if it has no
 * variants.
 */
const chosenAs = (addOn: AddOnItem, variant = addOn.subItem?.[0]): SelectedAddOn =>
  variant
    ? { parent_id: addOn._id, _id: variant._id, price: variant.totalPrice ?? 0 }
    : { _id: addOn._id, price: addOn.totalPrice ?? 0 }

const variantsLast = (chosen: SelectedAddOn[]) => [
  ...chosen.filter(({ parent_id }) => !parent_id),
  ...chosen.filter(({ parent_id }) => parent_id),
]

/**
 * The add-ons that are ticked by default. For an extension, these are the add-ons already booked, whose ids are in
 * `earlier`.
 */
export const preselect = (addOns: AddOnItem[], earlier: string[], isExtension: boolean) =>
  variantsLast(
    addOns.flatMap(addOn => {
      const { item, subItem = [] } = addOn
      const variant = earlier.flatMap(id => subItem.filter(({ _id }) => _id === id)).at(-1)
      const isKept = variant !== undefined || (subItem.length === 0 && earlier.includes(addOn._id))
      const isAutomatic = AUTOMATIC.includes(item?.generalTaskType?.toLowerCase() ?? '')
      return (isExtension ? isKept : isAutomatic) ? [chosenAs(addOn, variant)] : []
    }),
  )

export const findChoice = (chosen: SelectedAddOn[], { _id: id }: AddOnItem) =>
  chosen.find(({ _id, parent_id }) => (parent_id ?? _id) === id)

export function toggleAddOn(chosen: SelectedAddOn[], addOn: AddOnItem): SelectedAddOn[] {
  const present = findChoice(chosen, addOn)
  return present ? chosen.filter(choice => choice !== present) : variantsLast([...chosen, chosenAs(addOn)])
}

export const chooseVariant = (chosen: SelectedAddOn[], addOn: AddOnItem, variant: AddOnVariant) =>
  chosen.map(choice => (choice === findChoice(chosen, addOn) ? chosenAs(addOn, variant) : choice))
