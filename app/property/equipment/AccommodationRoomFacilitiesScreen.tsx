import { RumoraText } from '@/components/RumoraText'
import type { ScreenProps } from '@/core/navigation'
import { backendText } from '@/core/texts/backendText'
import { useLocale, useTexts } from '@/core/texts/i18n'

import { NamedRow } from './NamedRow'
import { RoomListScreen } from './RoomListScreen'

export default function AccommodationRoomFacilitiesScreen({ route }: ScreenProps<'accommodationRoomFacilities'>) {
  const t = useTexts()
  const locale = useLocale()
  return (
    <RoomListScreen
      title={t('propPage.roomFacilities')}
      buttonType="back"
      rooms={route.params.unitRooms}
      renderRoom={({ roomFacilities }) => (
        <>
          {roomFacilities?.length === 0 && <RumoraText>{t('alert.dataNotFound')}</RumoraText>}
          {roomFacilities?.map(({ name }, index) => (
            <NamedRow key={index} name={backendText(name, locale)} />
          ))}
        </>
      )}
    />
  )
}
