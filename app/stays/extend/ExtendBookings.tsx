import { ScrollView, StyleSheet, View } from 'react-native'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { formatDay } from '@/core/time/day'
import { askUser } from '@/platform/systemQuestion'
import type { ExtendableBooking } from '@/property/types'

/** Lets the guest choose which of several stays to extend. The caller has to close the screen in `onExtend`. */
export default function ExtendBookings({ route }: ScreenProps<'ExtendBookings'>) {
  const { extendData, onExtend } = route.params
  const t = useTexts()

  const leave = () =>
    askUser({
      title: t('common.warning').toUpperCase(),
      message: t('alert.cancelExtend'),
      buttons: [{ text: t('common.Cancel') }, { text: t('common.Proceed'), onPress: NavigationService.goBack }],
      isDismissible: true,
    })

  return (
    <RumoraScreen
      header={
        <RumoraHeader
          title={t('extendBookings.title')}
          renderRightItem={() => <RumoraNavigationButton type="close" onPress={leave} />}
        />
      }
    >
      <ScrollView style={styles.ground} contentContainerStyle={styles.list}>
        <View style={styles.intro}>
          <RumoraText>{t('extendBookings.several')}</RumoraText>
          <RumoraText>{t('extendBookings.choose')}</RumoraText>
        </View>
        {extendData.map(booking => (
          <ExtendableCard key={booking._id} booking={booking} onPress={() => onExtend([booking])} />
        ))}
      </ScrollView>
    </RumoraScreen>
  )
}

function ExtendableCard({ booking, onPress }: { booking: ExtendableBooking; onPress: () => void }) {
  const { orderId, roomName, rpmRoomNumber, guestName, formattedCheckinDate, formattedCheckoutDate } = booking
  const t = useTexts()
  const locale = useLocale()
  const end = formatDay(formattedCheckoutDate, locale)
  const unit = [roomName, rpmRoomNumber && `(${rpmRoomNumber})`].filter(Boolean).join(' ')
  return (
    <RumoraPressable
      pressedOpacity={0.9}
      style={styles.card}
      onPress={onPress}
      {...generateTestLabel(`extend-${orderId}`)}
    >
      <View style={styles.facts}>
        <RumoraText bold>{t('extendBookings.orderId', { orderId })}</RumoraText>
        <RumoraText bold>{t('extendBookings.unit', { unit })}</RumoraText>
        {guestName && <RumoraText>{guestName}</RumoraText>}
        <RumoraText style={styles.dates}>{`${formatDay(formattedCheckinDate, locale)} - ${end}`}</RumoraText>
        <RumoraText bold style={styles.start}>
          {t('extendBookings.from', { date: end })}
        </RumoraText>
      </View>
      <RumoraText bold style={styles.strip}>
        {t('extendBookings.extend').toUpperCase()}
      </RumoraText>
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.lightergray },
  list: { gap: Layout.baseMargin, paddingBottom: Layout.baseMargin },
  intro: { padding: Layout.baseMargin, backgroundColor: Colors.white },
  card: {
    overflow: 'hidden',
    marginHorizontal: Layout.baseMargin,
    borderRadius: Layout.mediumRadius,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
  facts: { gap: Layout.tinyMargin, padding: Layout.baseMargin },
  dates: { color: Colors.rumoraDarkgray },
  start: { color: Colors.rumoraDarkred },
  strip: {
    lineHeight: 35,
    color: Colors.white,
    textAlign: 'center',
    backgroundColor: Colors.rumoraRed,
  },
})
