import { StyleSheet, View } from 'react-native'

import { Icon } from '@/components/Icon'
import { Colors } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

interface Breadcrumb {
  text: string
  /** Whether the user has reached the step. */
  active?: boolean
  /** Whether the user is at the step now. */
  current?: boolean
}

/** The steps of the checkout, with the current one highlighted. */
export function RumoraBreadcrumb({ breadcrumbs }: { breadcrumbs?: Breadcrumb[] }) {
  const t = useTexts()
  const steps = breadcrumbs ?? [{ text: t('breadcrumb.Home'), active: true }]
  return (
    <View role="list" style={styles.row}>
      {steps.map(({ text, active, current }, index) => (
        <View key={text} role="listitem" aria-current={current ? 'step' : undefined} style={styles.step}>
          {index > 0 && (
            <Icon
              name="chevron-forward"
              size={15}
              color={active ? Colors.rumoraDarkgray : Colors.gray}
              style={styles.icon}
            />
          )}
          <RumoraText
            size={12}
            bold={current}
            numberOfLines={1}
            style={current ? styles.current : active ? styles.active : styles.ahead}
          >
            {text}
          </RumoraText>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 35, backgroundColor: Colors.lightergray },
  step: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { position: 'absolute', left: -8 },
  current: { color: Colors.rumoraDarkred },
  active: { color: Colors.rumoraDarkgray },
  ahead: { color: Colors.dimgray },
})
