import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { textColors } from '@/components/looks/textColors'
import { RumoraText } from '@/components/RumoraText'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { formatDay, weekdayOf, WEEKDAYS, type Day } from '@/core/time/day'

export interface StayTimes {
  formattedCheckinDate?: Day
  formattedCheckoutDate?: Day
  rpmCheckinTime?: string
  rpmCheckoutTime?: string
}

interface StayDatesProps {
  stay: StayTimes
  /** Opens the form for the arrival and departure times. Missing while they cannot be set. */
  onSetTime?: () => void
  titleStyle?: StyleProp<TextStyle>
}

/** The dates and times of arrival and departure. */
export function StayDates({ stay, onSetTime, titleStyle = styles.title }: StayDatesProps) {
  const t = useTexts()
  const { formattedCheckinDate, formattedCheckoutDate, rpmCheckinTime, rpmCheckoutTime } = stay
  return (
    <View style={styles.stay}>
      <StayDay
        title={t('stay.checkin')}
        day={formattedCheckinDate}
        time={rpmCheckinTime}
        onSetTime={onSetTime}
        titleStyle={titleStyle}
      />
      <Icon name="moon-outline" size={Layout.tinyIconSize} color={Colors.dimgray} style={styles.moon} />
      <StayDay
        title={t('stay.checkout')}
        day={formattedCheckoutDate}
        time={rpmCheckoutTime}
        onSetTime={onSetTime}
        titleStyle={titleStyle}
      />
    </View>
  )
}

interface StayDayProps extends Pick<StayDatesProps, 'onSetTime' | 'titleStyle'> {
  title: string
  day?: Day
  time?: string
}

function StayDay({ title, day, time, onSetTime, titleStyle }: StayDayProps) {
  const t = useTexts()
  const locale = useLocale()
  return (
    <View style={styles.end}>
      <RumoraText style={titleStyle}>{title}</RumoraText>
      {day && <RumoraText>{`${WEEKDAYS[locale][weekdayOf(day)]}, ${formatDay(day, locale)}`}</RumoraText>}
      {time && <RumoraText>{time}</RumoraText>}
      {!time && onSetTime && (
        <RumoraPressable
          {...generateTestLabel('set-time')}
          aria-label={`${title}: ${t('stay.setTime')}`}
          onPress={onSetTime}
          hitSlop={12}
          style={styles.prompt}
        >
          <RumoraText bold style={styles.promptText}>
            {t('stay.setTime')}
          </RumoraText>
        </RumoraPressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  stay: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  end: { flex: 1, alignSelf: 'flex-start' },
  title: { fontSize: 12, color: Colors.dimgray },
  moon: { marginRight: Layout.smallMargin },
  prompt: { alignSelf: 'flex-start' },
  promptText: { fontStyle: 'italic', color: textColors.orange },
})
