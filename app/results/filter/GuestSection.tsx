import { MAX_GUEST } from '@/core/constants'
import { useTexts } from '@/core/texts/i18n'

import { RadioSection } from '../shared/RadioSection'
import { GuestSelection } from './GuestSelection'
import { SeeAll } from './SeeAll'

interface GuestSectionProps {
  guests: number
  onChange: (guests: number) => void
}

export function GuestSection({ guests, onChange }: GuestSectionProps) {
  const t = useTexts()
  const title = t('common.occupancy')
  return (
    <RadioSection
      title={title}
      choices={[1, 2, 3].map(count => ({ value: count, text: t('common.Persons', { count }) }))}
      selected={guests}
      onSelect={onChange}
      accessibilityLabel="guests"
    >
      <SeeAll
        title={title}
        height={500}
        renderList={close => (
          <GuestSelection
            maxGuest={MAX_GUEST}
            selectedGuest={guests}
            onSelectGuest={count => {
              close()
              onChange(count)
            }}
          />
        )}
        accessibilityLabel="guests-see-all"
      />
    </RadioSection>
  )
}
