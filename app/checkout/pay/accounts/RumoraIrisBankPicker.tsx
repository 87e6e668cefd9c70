import type { ComponentProps } from 'react'

import { RumoraTextboxPicker } from '@/components/fields/RumoraTextboxPicker'
import { NavigationService } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { dismissKeyboard } from '@/platform/keyboard'

import { getIrisBanks } from '../../selectors'

interface RumoraIrisBankPickerProps extends Pick<
  ComponentProps<typeof RumoraTextboxPicker>,
  'errorMessage' | 'labelStyle' | 'textProps' | 'style' | 'editable'
> {
  /** The code of the chosen bank, or "". */
  bank: string
  label?: string
  onChange: (code: string) => void
}

/** The banks to which refunds can be sent, from the persisted store. */
export const useIrisBanks = () => useAppSelector(state => getIrisBanks(state.persistedReducer))

/** The field for choosing the bank of an account for refunds. */
export function RumoraIrisBankPicker({ bank, label, onChange, editable = true, ...look }: RumoraIrisBankPickerProps) {
  const t = useTexts()
  const banks = useIrisBanks()

  function open() {
    dismissKeyboard()
    if (editable) NavigationService.navigate('irisBankModal', { banks, onSelect: onChange })
  }

  return (
    <RumoraTextboxPicker
      label={label ?? t('addUserBank.bank.label')}
      value={banks.find(({ code }) => code === bank)?.name ?? ''}
      onPress={open}
      editable={editable}
      accessibilityLabel="bank-picker"
      {...look}
    />
  )
}
