import { useTexts } from '@/core/texts/i18n'

import { ListRow } from './ListRow'
import { RumoraList } from './RumoraList'

interface GuestListProps {
  maxGuests: number
  selectedGuest?: number
  onSelectGuest: (count: number) => void
}

export function GuestList({ maxGuests, selectedGuest, onSelectGuest }: GuestListProps) {
  const t = useTexts()
  return (
    <RumoraList
      data={Array.from({ length: maxGuests }, (_, index) => index + 1)}
      initialListSize={maxGuests}
      renderRow={({ item: count }) => (
        <ListRow
          text={t('common.guests', { count })}
          isChosen={count === selectedGuest}
          onPress={() => onSelectGuest(count)}
          accessibilityLabel={`guests-${count}`}
        />
      )}
    />
  )
}
