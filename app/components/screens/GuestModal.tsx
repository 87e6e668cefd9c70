import { useTexts } from '@/core/texts/i18n'
import type { ScreenProps } from '@/core/navigation'

import { ListRow } from '../lists/ListRow'
import { RumoraList } from '../lists/RumoraList'
import { PickerScreen } from './PickerScreen'

export default function GuestModal({ route }: ScreenProps<'guestModal'>) {
  const { maxGuests, selectedGuest, onSelectGuest } = route.params
  const t = useTexts()
  return (
    <PickerScreen title={t('availCheck.guest.caption')}>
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
    </PickerScreen>
  )
}
