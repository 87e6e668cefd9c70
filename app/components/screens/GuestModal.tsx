import type { ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import { GuestList } from '../lists/GuestList'
import { PickerScreen } from './PickerScreen'

export default function GuestModal({ route }: ScreenProps<'guestModal'>) {
  const t = useTexts()
  return (
    <PickerScreen title={t('availCheck.guest.caption')}>
      <GuestList {...route.params} />
    </PickerScreen>
  )
}
