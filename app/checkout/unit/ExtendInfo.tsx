/*
 * Draws a box with a text and an extend button for a guest who already has bookings in the home. A
 * single booking is described by its checkout day, several by a general sentence. The component
 * changes nothing itself: a press only calls `onExtend`, and the caller decides what follows.
 */
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { formatDayShort, type Day } from '@/core/time/day'
import type { ExtendableBooking } from '@/property/types'

interface ExtendInfoProps {
  bookings: ExtendableBooking[]
  checkInDate: Day
  onExtend: () => void
}

/** Offers to extend one of the guest's bookings in this home, unless the chosen stay is already an extension. */
export function ExtendInfo({ bookings, checkInDate, onExtend }: ExtendInfoProps) {
  const t = useTexts()
  const [first, ...others] = bookings
  // Also true for an empty list, which is why the next check tests `first` before it reads the
  // checkout day.
  const isOne = others.length === 0
  // With one booking that ends on the 10th and a check-in on the 10th, the stay already continues
  // that booking and the box disappears. A check-in on the 12th keeps it. With two or more
  // bookings the box stays even if one of them ends on the check-in day.
  if (!first || (isOne && first.formattedCheckoutDate === checkInDate)) return null
  return (
    <View style={styles.box}>
      <RumoraText size={12} style={styles.words} {...generateTestLabel('extend-info')}>
        {isOne ? `${t('unitDetailPage.stayingUntil')} ` : t('unitDetailPage.manyBookings')}
        {isOne && (
          <RumoraText size={12} bold>
            {formatDayShort(first.formattedCheckoutDate)}
          </RumoraText>
        )}
      </RumoraText>
      <RumoraPressable style={styles.button} onPress={onExtend} {...generateTestLabel('extend-button')}>
        <RumoraText bold>{t('unitDetailPage.extend').toUpperCase()}</RumoraText>
        <Icon name="add-circle-outline" size={Layout.tinyIconSize} color={Colors.black} />
      </RumoraPressable>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    padding: Layout.smallMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: '#FFF5DF',
  },
  words: { flex: 1 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    height: Layout.controlHeight,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.rumoraOrange,
  },
})
