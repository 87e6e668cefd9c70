import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Dropdown } from '@/components/fields/Dropdown'
import { RumoraNumberCounter } from '@/components/fields/RumoraNumberCounter'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { MAX_ADULTS, MAX_AGE, MAX_CHILDREN } from '@/search/shared/options'

const NOT_CHOSEN = -1

export default function GuestSearchBoxModal({ initialGuests, onSuccess }: ContentProps<'GuestSearchBox'>) {
  const t = useTexts()
  const [adult, setAdult] = useState(initialGuests.adult)
  const [childAges, setChildAges] = useState(initialGuests.childAges)
  const isIncomplete = childAges.includes(NOT_CHOSEN)
  const ages = [
    t('common.selectAge'),
    t('common.youngerThan1'),
    ...Array.from({ length: MAX_AGE }, (_, index) => String(index + 1)),
  ]

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <View aria-live="polite" style={styles.top}>
          {isIncomplete && <RumoraText style={styles.warning}>{t('common.childAgeWarning')}</RumoraText>}
        </View>
        <CountRow
          label={t('common.adult')}
          value={adult}
          min={1}
          max={MAX_ADULTS}
          onChange={setAdult}
          accessibilityLabel="adults"
        />
        <CountRow
          label={t('common.children')}
          hint={`${t('common.age')} (0 - ${MAX_AGE})`}
          value={childAges.length}
          min={0}
          max={MAX_CHILDREN}
          onChange={count =>
            setChildAges(count < childAges.length ? childAges.slice(0, -1) : [...childAges, NOT_CHOSEN])
          }
          accessibilityLabel="children"
        />
        {childAges.length > 0 && <RumoraText style={styles.request}>{t('searchPage.enterAges')}</RumoraText>}
        <View style={styles.ages}>
          {childAges.map((age, child) => {
            const label = t('common.childAge', { count: child + 1 })
            return (
              <View key={child} style={styles.age}>
                <RumoraText size={12} aria-hidden style={styles.hint}>
                  {label}
                </RumoraText>
                <Dropdown
                  title={label}
                  value={ages[age + 1] ?? ''}
                  isEmpty={age === NOT_CHOSEN}
                  options={ages}
                  selectedIndex={age + 1}
                  onSelect={index => setChildAges(childAges.map((old, at) => (at === child ? index - 1 : old)))}
                  accessibilityLabel={`child-age-${child + 1}`}
                />
              </View>
            )
          })}
        </View>
      </ScrollView>
      <BottomBar>
        <RumoraButton
          caption={t('searchPage.submitGuests')}
          disabled={isIncomplete}
          onPress={() => onSuccess({ adult, childAges })}
          accessibilityLabel="submit-guests-button"
        />
      </BottomBar>
    </>
  )
}

interface CountRowProps {
  label: string
  hint?: string
  value: number
  min: number
  max: number
  onChange: (count: number) => void
  accessibilityLabel: string
}

function CountRow({ label, hint, value, min, max, onChange, accessibilityLabel }: CountRowProps) {
  return (
    <View role="group" aria-label={label} style={styles.row} {...generateTestLabel(accessibilityLabel)}>
      <View>
        <RumoraText size={16} bold>
          {label}
        </RumoraText>
        {hint && (
          <RumoraText size={12} style={styles.hint}>
            {hint}
          </RumoraText>
        )}
      </View>
      <RumoraNumberCounter value={value} minCount={min} maxCount={max} onChange={onChange} />
    </View>
  )
}

const styles = StyleSheet.create({
  content: { padding: Layout.baseMargin, paddingTop: Layout.smallMargin },
  // Reserves the height of the warning, so that the counters do not move under the finger.
  top: { minHeight: 40 },
  warning: {
    paddingVertical: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    overflow: 'hidden',
    backgroundColor: Colors.bgRed,
    color: Colors.rumoraDarkred,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 60,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
  },
  hint: { color: Colors.dimgray },
  request: { marginTop: Layout.baseMargin, marginBottom: Layout.smallMargin },
  ages: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: Layout.baseMargin },
  age: { gap: Layout.tinyMargin, width: '48.5%' },
})
