import { useState } from 'react'
import { ScrollView } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { useTexts } from '@/core/texts/i18n'

import { RadioRow } from '../shared/RadioRow'

interface GuestSelectionProps {
  maxGuest: number
  selectedGuest: number
  onSelectGuest: (count: number) => void
}

/** A list for choosing the number of guests. "Save" applies the choice. */
export function GuestSelection({ maxGuest, selectedGuest, onSelectGuest }: GuestSelectionProps) {
  const t = useTexts()
  const [chosen, setChosen] = useState(selectedGuest)
  return (
    <>
      <ScrollView role="radiogroup" aria-label={t('common.occupancy')}>
        {Array.from({ length: maxGuest }, (_, index) => index + 1).map(count => (
          <RadioRow
            key={count}
            label={t('common.Persons', { count })}
            selected={count === chosen}
            onSelect={() => setChosen(count)}
            hasDivider
            accessibilityLabel={`guest-option-${count}`}
          />
        ))}
      </ScrollView>
      <BottomBar>
        <RumoraButton
          caption={t('common.Save')}
          onPress={() => onSelectGuest(chosen)}
          accessibilityLabel="save-guests-button"
        />
      </BottomBar>
    </>
  )
}
