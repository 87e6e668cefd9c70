import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { useColumnWidth } from '@/components/PhoneColumn'
import { RumoraText } from '@/components/RumoraText'
import { useCurrency } from '@/core/state/currency'
import { useLocale, useTexts } from '@/core/texts/i18n'
import type { HotelRoom } from '@/stays/shared/hotel/types'

import { RoomFacts } from './RoomFacts'
import { RoomImageCarousel, roomPhotoHeight } from './RoomImageCarousel'
import { RoomInformation } from './RoomInformation'
import { DropdownBedRequest, InfoModal, RoomRate, RoomsLeft } from './RoomOffer'
import { FullPopUp, Link } from './UniversalModalWithCTA'
import { viewRoom } from './viewRoom'

interface ExpediaUnitBoxProps {
  room: HotelRoom
  numberOfNights: number
  /** Receives the room, with the index of the chosen beds in `selectedBedIndex`. */
  onReserve: (room: HotelRoom) => void
}

/** How many facts about a room are shown on its card. */
const SHOWN_FACTS = 5

/** The card of a room, with its price and a button for reserving it. */
export function ExpediaUnitBox({ room: record, numberOfNights, onReserve }: ExpediaUnitBoxProps) {
  const t = useTexts()
  const locale = useLocale()
  const currency = useCurrency()
  const width = useColumnWidth() - 2 * Layout.baseMargin
  const [bed, setBed] = useState(0)
  const [isOpen, setIsOpen] = useState(false)

  const room = viewRoom(record, { numberOfNights, currency, locale, t })
  const open = () => setIsOpen(true)
  function reserve() {
    setIsOpen(false)
    onReserve({ ...record, selectedBedIndex: bed })
  }
  const choice = { room, bed, onBedChange: setBed, onReserve: reserve }

  return (
    <View style={styles.card}>
      <RoomImageCarousel title={room.name} images={room.photos} width={width - 2} />
      {room.photos.length > 0 && (
        <RumoraPressable
          aria-label={t('expedia.room.photos', { count: room.photos.length })}
          onPress={open}
          hitSlop={7}
          style={[styles.count, { top: roomPhotoHeight(width - 2) - 41 }]}
          {...generateTestLabel('room-photos')}
        >
          <Icon name="images-outline" size={15} color={Colors.white} />
          <RumoraText size={12} style={styles.countText}>
            {room.photos.length}
          </RumoraText>
        </RumoraPressable>
      )}
      <View style={styles.body}>
        <RumoraText role="heading" bold>
          {room.name}
        </RumoraText>
        <RoomFacts facts={room.facts.slice(0, SHOWN_FACTS)} />
        <InfoModal />
        <Link
          text={t('expedia.room.moreDetail')}
          icon="chevron-forward"
          bold
          onPress={open}
          accessibilityLabel="room-details"
        />
        <DropdownBedRequest {...choice} />
        <View style={styles.offer}>
          <RoomRate room={room} onReserve={reserve} />
          <View style={styles.reserve}>
            <RoomsLeft room={room} />
            <RumoraButton
              caption={t('expedia.room.reserve')}
              noFormatting
              onPress={reserve}
              style={styles.button}
              accessibilityLabel="reserve-button"
            />
          </View>
        </View>
      </View>
      <FullPopUp title={t('expedia.room.title')} isOpen={isOpen} onClose={() => setIsOpen(false)}>
        <RoomInformation {...choice} />
      </FullPopUp>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    marginTop: Layout.tinyMargin,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.lightGray,
    overflow: 'hidden',
  },
  count: {
    position: 'absolute',
    right: Layout.smallMargin,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.tinyMargin,
    width: 54,
    height: 31,
    borderRadius: 7,
    backgroundColor: Colors.overlayDarkerblack,
  },
  countText: { color: Colors.white },
  body: { gap: Layout.smallMargin, padding: 20 },
  offer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Layout.smallMargin,
    marginTop: Layout.baseMargin,
  },
  reserve: { flexShrink: 0, justifyContent: 'flex-end', alignItems: 'flex-end', gap: Layout.tinyMargin },
  button: { width: 100 },
})
