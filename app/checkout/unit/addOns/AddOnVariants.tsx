import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { RadioRing } from '@/components/fields/RumoraRadioButton'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { Money } from '@/core/money'
import { useTexts, type Translate } from '@/core/texts/i18n'
import { chargeName } from '@/stays/shared/chargeName'

import type { AddOnItem, AddOnVariant } from '../../types'

interface AddOnVariantsProps {
  addOn: AddOnItem
  selectedId?: string
  /** Returns the texts of a variant. By default, the texts show the cost for the whole stay. */
  describe?: (variant: AddOnVariant) => { note: string; price: string }
  onChoose: (variant: AddOnVariant) => void
}

/** The variants of an add-on as radio buttons. */
export function AddOnVariants({ addOn, selectedId, describe, onChoose }: AddOnVariantsProps) {
  const t = useTexts()
  const describeCost = (variant: AddOnVariant) => ({
    note: detailsOf(addOn, variant, t),
    price: Money.format(variant.totalPrice ?? 0),
  })
  return (
    <View role="radiogroup" aria-label={chargeName(addOn.item?.name ?? '', t)}>
      {addOn.subItem?.map(variant => {
        const isSelected = variant._id === selectedId
        const { note, price } = (describe ?? describeCost)(variant)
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
                {note}
              </RumoraText>
            </View>
            <RumoraText>{price}</RumoraText>
          </RumoraPressable>
        )
      })}
    </View>
  )
}

function detailsOf(
  { is_rent_modem }: AddOnItem,
  { totalPrice = 0, monthlyDetail, dailyDetail }: AddOnVariant,
  t: Translate,
) {
  return is_rent_modem === undefined ? Money.format(totalPrice) : rentOf({ monthlyDetail, dailyDetail }, t)
}

/** The rent of a modem, such as "IDR 100,000 x 2 months". Days beyond the full months are on a second line. */
export function rentOf(
  { monthlyDetail, dailyDetail }: Pick<AddOnVariant, 'monthlyDetail' | 'dailyDetail'>,
  t: Translate,
) {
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
