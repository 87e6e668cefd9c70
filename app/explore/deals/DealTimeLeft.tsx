import { StyleSheet, View } from 'react-native'

import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

const countdownUnits = [
  ['explore.endedIn.days', 86_400],
  ['explore.endedIn.hours', 3600],
  ['explore.endedIn.minutes', 60],
  ['explore.endedIn.seconds', 1],
] as const

/**
 * Shows the time left in the largest possible unit, such as "Ends in 2 day(s)!". Shows nothing once the deal has ended.
 */
export function DealTimeLeft({ seconds }: { seconds: number }) {
  const t = useTexts()
  const [label, length] = countdownUnits.find(([, length]) => seconds >= length) ?? []
  if (!label) return null
  return (
    <View style={styles.row}>
      <RumoraText style={styles.words}>{t('explore.endedIn.text')}</RumoraText>
      <View style={styles.pill}>
        <Icon name="time" size={15} color={Colors.rumoraDarkred} />
        <RumoraText size={12} bold style={styles.time}>
          {t(label, { value: Math.floor(seconds / length) })}
        </RumoraText>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  words: { color: Colors.dimgray },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    height: 35,
    paddingHorizontal: 12,
    borderRadius: Layout.largeRadius,
    backgroundColor: Colors.bgRed,
  },
  time: { color: Colors.rumoraDarkred },
})
