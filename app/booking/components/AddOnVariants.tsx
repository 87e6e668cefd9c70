import { StyleSheet, View } from 'react-native'

import type { AddOnItem, AddOnVariant } from '@/checkout/types'
import { RadioRing } from '@/components/fields/RumoraRadioButton'
import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraPressable } from '@/components/RumoraPressable'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { Money } from '@/core/money'
import { useTexts, type Translate } from '@/core/texts/i18n'

interface AddOnVariantsProps {
  addOn: AddOnItem
  selectedId?: string
  onChoose: (variant: AddOnVariant) => void
}

/** An add-on comes as one of these. */
export function AddOnVariants({ addOn, selectedId, onChoose }: AddOnVariantsProps) {
  const t = useTexts()
  return (
    <View role="radiogroup" aria-label={addOn.item?.name}>
      {addOn.subItem?.map(variant => {
        const isSelected = variant._id === selectedId
        return (
          <RumoraPressable
            key={variant._id}
            role="radio"
            aria-checked={isSelected}
            style={styles.row}
            onPress={() => onChoose(variant)}
            {...generateTestLabel(`variant-${variant.name}`)}
          >
            <RadioRing selected={isSelected} />
            <View style={styles.words}>
              <RumoraText bold>{variant.name}</RumoraText>
              <RumoraText size={12} style={styles.details}>
                {detailsOf(addOn, variant, t)}
              </RumoraText>
            </View>
            <RumoraText>{Money.format(variant.totalPrice ?? 0)}</RumoraText>
          </RumoraPressable>
        )
      })}
    </View>
  )
}

/** What a modem costs by the month and by the day, for so many of them. */
function detailsOf(
  { is_rent_modem }: AddOnItem,
  { totalPrice = 0, monthlyDetail, dailyDetail }: AddOnVariant,
  t: Translate,
) {
  if (is_rent_modem === undefined) return Money.format(totalPrice)
  const parts = [
    { ...monthlyDetail, unit: 'common.months' as const },
    { ...dailyDetail, unit: 'common.days' as const },
  ]
  return parts
    .filter(({ count = 0 }) => count > 0)
    .map(({ price = 0, count = 0, unit }) => `${Money.format(price)} x ${t(unit, { count })}`)
    .join('\n')
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    minHeight: 55,
    marginLeft: 30,
    paddingVertical: Layout.tinyMargin,
    borderTopWidth: 1,
    borderColor: Colors.lightGray,
  },
  words: { flex: 1 },
  details: { color: Colors.dimgray },
})
