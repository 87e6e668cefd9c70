import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { RumoraCheckbox } from '@/components/fields/RumoraCheckbox'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'

import type { DraftProps } from './useSearchDraft'

export function FlexibleDatesRow({ draft: { flexible, stayDurationType }, change }: DraftProps) {
  const t = useTexts()
  const duration = stayDurationType === 'daily' ? '1-2' : '1-7'
  return (
    <View style={styles.row}>
      <RumoraCheckbox
        checked={flexible}
        onChange={() => change(draft => ({ ...draft, flexible: !draft.flexible }))}
        label={t('searchPage.iamFlexible')}
        labelLines={2}
        accessibilityLabel={`flexible-date-checkbox-${stayDurationType}`}
      />
      <RumoraPressable
        onPress={() => askUser({ message: t('searchPage.flexibleSubtitle', { duration }) })}
        aria-label={t('searchPage.flexibleTitle')}
        hitSlop={(Layout.touchSize - SIDE) / 2}
        style={styles.hint}
        {...generateTestLabel('flexible-date-hint')}
      >
        <RumoraText size={12} bold style={styles.sign}>
          ?
        </RumoraText>
      </RumoraPressable>
    </View>
  )
}

const SIDE = 20

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin, paddingLeft: 8 },
  hint: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    backgroundColor: Colors.rumoraRed,
  },
  sign: { color: Colors.white },
})
