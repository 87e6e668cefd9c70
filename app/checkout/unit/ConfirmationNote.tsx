/*
 * Renders a one-sentence note that depends on `manualOffer`: with it, the text includes the unit's
 * confirmation duration, and without it, the text says that confirmation is instant. The same text
 * sits either on a tinted ground or in a bordered ribbon.
 */
import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import type { AccommodationRoomDetail } from '@/property/types'

interface ConfirmationNoteProps {
  room: AccommodationRoomDetail
  /** Shows the note as a ribbon with pointed ends. */
  isRibbon?: boolean
}

/** Says how soon the booking is confirmed. */
export function ConfirmationNote({ room, isRibbon = false }: ConfirmationNoteProps) {
  const t = useTexts()
  return (
    <View style={isRibbon ? styles.ribbon : styles.ground}>
      {isRibbon && <View style={[styles.point, styles.left]} />}
      <RumoraText bold numberOfLines={3} style={styles.text}>
        {room.manualOffer
          ? t('unitDetailPage.manual', { duration: room.confirmationDuration })
          : t('unitDetailPage.instant')}
      </RumoraText>
      {isRibbon && <View style={[styles.point, styles.right]} />}
    </View>
  )
}

/**
 * The pointed ends are empty boxes drawn only with borders. With 8 on three sides and 0 on the
 * fourth, each box is 8 wide and 16 high, and its single coloured side appears as a triangle that
 * points inwards. Changing this number scales both ends together.
 */
const POINT = 8

const styles = StyleSheet.create({
  ground: {
    paddingVertical: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.transparentRumoraOrange,
  },
  ribbon: {
    justifyContent: 'center',
    paddingVertical: Layout.smallMargin,
    paddingHorizontal: Layout.mediumMargin,
    borderWidth: 2,
    borderColor: Colors.rumoraOrange,
  },
  text: { textAlign: 'center' },
  point: { position: 'absolute', borderWidth: POINT, borderColor: Colors.transparent },
  left: { left: 0, borderRightWidth: 0, borderLeftColor: Colors.rumoraOrange },
  right: { right: 0, borderLeftWidth: 0, borderRightColor: Colors.rumoraOrange },
})
