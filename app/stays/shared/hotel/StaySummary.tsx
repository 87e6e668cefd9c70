import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { formatDay, WEEKDAYS, weekdayOf, type Day } from '@/core/time/day'

import { Bullet } from './Bullet'
import { guestsLine } from './guestsLine'
import type { NetworkDetails } from './types'

interface StaySummaryProps {
  details: NetworkDetails
  numberOfNights: number
  /** The number of adults. Children are not counted. */
  numberOfGuests: number
  formattedCheckinDate: Day
  formattedCheckoutDate: Day
}

/** The dates, guests and beds of a stay in a partner hotel. */
export function StaySummary({ details, ...stay }: StaySummaryProps) {
  const t = useTexts()
  const { checkinTime, checkoutTime, childAges = [], expediaBeds, bedMultiple } = details
  return (
    <View style={styles.box}>
      <View style={styles.days}>
        <HotelDay label={t('expedia.checkin')} day={stay.formattedCheckinDate} time={checkinTime} />
        <HotelDay label={t('expedia.checkout')} day={stay.formattedCheckoutDate} time={checkoutTime} />
      </View>
      <View style={styles.part}>
        <RumoraText bold>{guestsLine({ ...stay, childAges }, t)}</RumoraText>
        {childAges.map((age, index) => (
          <Bullet key={index}>
            <RumoraText>
              {`${t('common.childrenAge', { count: index + 1 })} `}
              <RumoraText bold>{`${age} ${t('common.yearsOld')}`}</RumoraText>
            </RumoraText>
          </Bullet>
        ))}
      </View>
      {expediaBeds && (
        <View style={styles.part}>
          <RumoraText bold>{t('expedia.bedType')}</RumoraText>
          <RumoraText>
            {expediaBeds}
            {bedMultiple && ' ( '}
            {bedMultiple && <RumoraText style={styles.slanted}>{t('expedia.bedNotGuaranteed')}</RumoraText>}
            {bedMultiple && ' )'}
          </RumoraText>
        </View>
      )}
    </View>
  )
}

function HotelDay({ label, day, time }: { label: string; day: Day; time?: string }) {
  const locale = useLocale()
  const details = [WEEKDAYS[locale][weekdayOf(day)], time].filter(Boolean).join(' ')
  return (
    <View style={styles.end}>
      <RumoraText style={styles.quiet}>{label}</RumoraText>
      <RumoraText bold>{formatDay(day, locale)}</RumoraText>
      <RumoraText size={12} style={styles.quiet}>{`( ${details} )`}</RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  quiet: { color: Colors.dimgray },
  slanted: { fontStyle: 'italic' },
  box: {
    marginVertical: Layout.baseMargin,
    padding: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.lightergray,
  },
  days: { flexDirection: 'row', gap: Layout.baseMargin },
  end: { flex: 1 },
  part: {
    marginTop: Layout.smallMargin,
    paddingTop: Layout.smallMargin,
    borderTopWidth: 1,
    borderColor: Colors.gray,
  },
})
