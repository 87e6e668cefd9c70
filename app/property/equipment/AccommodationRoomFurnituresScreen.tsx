import { StyleSheet, View } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import type { ScreenProps } from '@/core/navigation'
import { backendText } from '@/core/texts/backendText'
import { useLocale, useTexts } from '@/core/texts/i18n'

import { NamedRow } from './NamedRow'
import { RoomListScreen } from './RoomListScreen'

/** Lists the furniture and beds of each room, and says whether the rooms share an air conditioner. */
export default function AccommodationRoomFurnituresScreen({ route }: ScreenProps<'accommodationRoomFurnitures'>) {
  const { unitRooms, shareAc, shareAcNotes } = route.params
  const t = useTexts()
  const locale = useLocale()
  return (
    <RoomListScreen
      title={t('propPage.roomFurnitures.title')}
      rooms={unitRooms.filter(({ roomFurnitures = [] }) => roomFurnitures.length > 0)}
      note={
        shareAc && shareAcNotes ? (
          <View style={styles.note}>
            <RumoraText>{t('propPage.roomFurnitures.shareAc')}</RumoraText>
            <RumoraText>{t('propPage.roomFurnitures.notes', { notes: shareAcNotes })}</RumoraText>
          </View>
        ) : undefined
      }
      renderRoom={({ roomFurnitures, bedConfig = [] }) => (
        <>
          {roomFurnitures?.map(({ name }, index) => (
            <NamedRow key={index} name={backendText(name, locale)} />
          ))}
          {bedConfig.length > 0 && (
            <View style={styles.beds}>
              <RumoraText size={18}>{t('propPage.roomFurnitures.beds')}</RumoraText>
              {bedConfig.map(({ qty, type = '' }, index) => (
                <NamedRow key={index} icon="remove" name={`${qty} ${type}`} />
              ))}
            </View>
          )}
        </>
      )}
    />
  )
}

const styles = StyleSheet.create({
  note: { paddingVertical: Layout.smallMargin, paddingHorizontal: Layout.baseMargin, backgroundColor: '#f1f1f1' },
  beds: {
    marginTop: Layout.smallMargin,
    paddingVertical: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: '#f1f1f1',
  },
})
