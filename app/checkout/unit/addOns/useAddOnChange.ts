import { useState } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { setAddOn } from '../../bid/addOnActions'
import { getAddOn, getOffer } from '../../selectors'
import type { AddOnItem, AddOnVariant } from '../../types'
import { resetMonthlyContract } from '../../updates'
import { addOnTotal, isFixed } from './addOnChange'
import { chooseVariant, findChoice, preselect, toggleAddOn } from './addOnChoice'

/**
 * The state of the screen that changes the add-ons of a bid. `earlier` has the lower-case names of the add-ons in the
 * extended booking.
 */
export function useAddOnChange(earlier: string[]) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const addOns = useAppSelector(getAddOn)
  const { offer } = useAppSelector(getOffer)
  const [isSaving, setIsSaving] = useState(false)
  const [chosen, setChosen] = useState(() => {
    const ids = offer?.selectedAddOn.map(({ _id }) => _id) ?? []
    return preselect(addOns, ids, true)
  })

  /** Returns whether an add-on can be changed. Shows a message if an extension must keep it. */
  function mayChange(addOn: AddOnItem): boolean {
    if (!offer?.parentBooking || !findChoice(chosen, addOn) || !isFixed(addOn, earlier)) return true
    DropdownHolder.alert('warn', '', t('notif.warnAddOn'))
    return false
  }

  async function save(): Promise<boolean> {
    setIsSaving(true)
    const variantsFirst = [
      ...chosen.filter(({ parent_id }) => parent_id),
      ...chosen.filter(({ parent_id }) => !parent_id),
    ]
    const result = await dispatch(setAddOn(variantsFirst.map(({ _id }) => _id)))
    setIsSaving(false)
    if (result.status === 'failed') DropdownHolder.alert('error', '', result.reason)
    // The contract lists the add-ons, so it has to be created again.
    else dispatch(resetMonthlyContract())
    return result.status === 'success'
  }

  return {
    addOns,
    offer,
    choiceOf: (addOn: AddOnItem) => findChoice(chosen, addOn),
    toggle: (addOn: AddOnItem) => mayChange(addOn) && setChosen(toggleAddOn(chosen, addOn)),
    choose: (addOn: AddOnItem, variant: AddOnVariant) =>
      mayChange(addOn) && setChosen(chooseVariant(chosen, addOn, variant)),
    total: addOnTotal(addOns, chosen, offer ?? {}),
    isSaving,
    save,
  }
}
