import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import bubble from '@/images/bubble.svg'
import { Picture } from '@/platform/picture'
import type { DraftProps } from '@/search/shared/useSearchDraft'

import { chooseHomeStay } from './homeDraft'

const stayTypeOptions = [
  { type: 'daily', name: 'common.Daily' },
  { type: 'monthly', name: 'common.Monthly' },
  { type: 'yearly', name: 'common.Yearly' },
] as const

export function StayTypes({ draft, change }: DraftProps) {
  const t = useTexts()
  return (
    <View role="radiogroup" aria-label={t('searchBox.stayType')} style={styles.row}>
      {stayTypeOptions.map(({ type, name }) => {
        const isOn = type === draft.stayDurationType
        return (
          <RumoraPressable
            key={type}
            role="radio"
            aria-checked={isOn}
            onPress={() => change(before => chooseHomeStay(before, type))}
            hitSlop={Layout.tinyMargin}
            style={[styles.pill, isOn && styles.on]}
            {...generateTestLabel(`${type}-stay`)}
          >
            <RumoraText bold={isOn} numberOfLines={1} style={isOn ? styles.onText : styles.text}>
              {t(name)}
            </RumoraText>
            {type === 'monthly' && <Picture source={bubble} style={styles.bubble} />}
          </RumoraPressable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Layout.smallMargin },
  pill: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    borderRadius: Layout.largeRadius,
    backgroundColor: Colors.lightergray,
  },
  on: { backgroundColor: Colors.rumoraRed },
  text: { color: Colors.rumoraDarkgray },
  onText: { color: Colors.white },
  bubble: { position: 'absolute', top: -8, right: -3, width: 22, height: 20 },
})
