import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { useColumnWidth } from '@/components/PhoneColumn'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { Bullet } from '@/stays/shared/hotel/Bullet'

import { RoomFacts } from './RoomFacts'
import { RoomImageCarousel } from './RoomImageCarousel'
import { DropdownBedRequest, InfoModal, RoomRate, RoomsLeft, type RoomChoice } from './RoomOffer'

/** All details of a room, with the choice of beds and the button for reserving it. */
export function RoomInformation(choice: RoomChoice) {
  const t = useTexts()
  const width = useColumnWidth() - 2 * Layout.baseMargin
  const { room, onReserve } = choice
  return (
    <View style={styles.content}>
      <View style={styles.photos}>
        <RoomImageCarousel title={room.name} images={room.photos} width={width} />
      </View>
      <RumoraText role="heading" size={18} bold>
        {room.name}
      </RumoraText>
      <RoomFacts facts={room.facts} size={16} />
      {room.amenities.length > 0 && (
        <View>
          <RumoraText role="heading" size={18} bold style={styles.title}>
            {t('expedia.room.amenities')}
          </RumoraText>
          {room.amenities.map((amenity, index) => (
            <Bullet key={index}>
              <RumoraText>{amenity}</RumoraText>
            </Bullet>
          ))}
        </View>
      )}
      <View style={styles.options}>
        <RumoraText role="heading" size={18} bold>
          {t('expedia.room.roomOptions')}
        </RumoraText>
        <InfoModal />
        <DropdownBedRequest {...choice} />
        <View style={styles.price}>
          <RoomRate room={room} onReserve={onReserve} />
        </View>
        <RoomsLeft room={room} />
        <RumoraButton
          caption={t('expedia.room.reserve')}
          noFormatting
          onPress={onReserve}
          accessibilityLabel="reserve-in-details-button"
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { gap: Layout.baseMargin },
  photos: { borderRadius: 10, overflow: 'hidden' },
  title: { marginBottom: Layout.smallMargin },
  options: {
    gap: Layout.smallMargin,
    padding: Layout.mediumMargin,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.lightGray,
  },
  price: { marginTop: Layout.baseMargin },
})
