import { StyleSheet, View } from 'react-native'

import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { Timer } from '@/components/Timer'
import { useTexts } from '@/core/texts/i18n'

interface TimeLeftProps {
  /** In Unix milliseconds. */
  deadline: number
  onTimeOut: () => void
}

/** The countdown to the deadline of a transfer. */
export function TimeLeft({ deadline, onTimeOut }: TimeLeftProps) {
  const t = useTexts()
  return (
    <View style={styles.box}>
      <Icon name="time-outline" size={Layout.smallIconSize} />
      <RumoraText bold style={styles.label}>
        {t('bankTransfer.completePaymentIn')}
      </RumoraText>
      <Timer expiredTime={deadline} onTimeOut={onTimeOut} renderWithoutText styleProps={styles.time} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    minHeight: 45,
    paddingVertical: Layout.tinyMargin,
    paddingHorizontal: Layout.baseMargin,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.lightGray,
  },
  label: { flex: 1 },
  time: { marginTop: 0, fontSize: 14 },
})
