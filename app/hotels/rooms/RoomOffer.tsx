import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Dropdown } from '@/components/fields/Dropdown'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import { PriceDetailLink } from './PriceDetailLink'
import { PromotionTag } from './PromotionTag'
import { UniversalModalWithCTA } from './UniversalModalWithCTA'
import type { RoomView } from './viewRoom'

export interface RoomChoice {
  room: RoomView
  /** The index of the chosen bed. */
  bed: number
  onBedChange: (bed: number) => void
  onReserve: () => void
}

/** A link that opens an explanation of non-refundable prices. */
export function InfoModal() {
  const t = useTexts()
  return (
    <UniversalModalWithCTA
      type="simple"
      text={t('expedia.room.nonRefundable')}
      icon="information-circle-outline"
      accessibilityLabel="non-refundable"
    >
      {close => (
        <View style={styles.info}>
          <RumoraText role="heading" size={16} style={styles.red}>
            {t('expedia.room.nonRefundable')}
          </RumoraText>
          <RumoraText style={styles.infoText}>{t('expedia.room.nonRefundInfo')}</RumoraText>
          <RumoraButton
            type="text"
            caption={t('expedia.room.ok')}
            onPress={close}
            style={styles.ok}
            accessibilityLabel="ok-button"
          />
        </View>
      )}
    </UniversalModalWithCTA>
  )
}

/** A menu for choosing the beds. Hidden when there is only one option. */
export function DropdownBedRequest({ room: { beds }, bed, onBedChange }: Omit<RoomChoice, 'onReserve'>) {
  const t = useTexts()
  if (beds.length === 0) return null
  const title = t('expedia.room.bedTypeReq')
  return (
    <View style={styles.beds}>
      <RumoraText bold>{title}</RumoraText>
      <Dropdown
        title={title}
        value={beds[bed] ?? ''}
        options={beds}
        selectedIndex={bed}
        onSelect={onBedChange}
        accessibilityLabel="bed-request"
      />
      <RumoraText size={10} style={styles.quiet}>
        <RumoraText size={10} style={styles.red}>
          {'* '}
        </RumoraText>
        {t('expedia.room.bedNotGuaranteedInfo')}
      </RumoraText>
    </View>
  )
}

/** The price of a room, with a link to the price details. */
export function RoomRate({ room, onReserve }: Pick<RoomChoice, 'room' | 'onReserve'>) {
  const t = useTexts()
  return (
    <View style={styles.price}>
      <PromotionTag text={room.promotion} />
      {room.formerPrice !== '' && <RumoraText style={styles.former}>{room.formerPrice}</RumoraText>}
      <RumoraText size={18} bold>
        {room.price}
      </RumoraText>
      {room.total !== '' && (
        <>
          <RumoraText size={10} style={styles.quiet}>
            {t('expedia.room.inTotal', { amount: room.total })}
          </RumoraText>
          <RumoraText size={10} style={styles.quiet}>
            {t('expedia.room.includeTaxFee')}
          </RumoraText>
          <PriceDetailLink room={room} onReserve={onReserve} />
        </>
      )}
    </View>
  )
}

export function RoomsLeft({ room: { roomsLeft } }: { room: RoomView }): ReactNode {
  const t = useTexts()
  if (roomsLeft === undefined) return null
  return (
    <RumoraText size={10} style={styles.red}>
      {t('expedia.room.haveLeft', { rooms: roomsLeft })}
    </RumoraText>
  )
}

const styles = StyleSheet.create({
  red: { color: Colors.rumoraDarkred },
  quiet: { color: Colors.dimgray },
  info: { alignItems: 'center', paddingTop: 30, paddingHorizontal: 30 },
  infoText: { paddingVertical: 30, textAlign: 'center' },
  ok: {
    alignSelf: 'stretch',
    marginHorizontal: -30,
    borderTopWidth: 1,
    borderRadius: 0,
    borderColor: Colors.lightGray,
  },
  beds: { gap: Layout.tinyMargin, marginTop: Layout.smallMargin },
  // Lets a long promotion text wrap, so that it does not push the button aside.
  price: { flexShrink: 1, gap: 2, alignItems: 'flex-start' },
  former: { color: Colors.dimgray, textDecorationLine: 'line-through' },
})
