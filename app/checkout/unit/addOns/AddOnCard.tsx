/*
 * Presents one add-on as a card that acts as a checkbox, with a list of variants underneath. The
 * selection belongs to the caller: a press calls `onPress`, picking a variant calls `onChoose`,
 * and the card changes only when a new `choice` comes in. The price in the head and the
 * description appear only for add-ons without variants, since each variant carries its own note
 * and price.
 */
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { formatExactPrice, Money } from '@/core/money'
import { useCurrency } from '@/core/state/currency'
import { useTexts } from '@/core/texts/i18n'
import type { SelectedAddOn } from '@/property/types'
import { chargeName } from '@/stays/shared/chargeName'

import type { AddOnItem, AddOnVariant } from '../../types'
import type { AddOnStay } from './addOnChange'
import { AddOnVariants, rentOf } from './AddOnVariants'

interface AddOnCardProps {
  /**
   * The price must already be a display string, because the card prints it without formatting it.
   */
  addOn: AddOnItem & { convertedPrice: string }
  /**
   * Without it the card uses an empty object, which means days as the unit and no note about
   * instalments.
   */
  offer?: AddOnStay
  /** Undefined while the add-on is not chosen. */
  choice?: SelectedAddOn
  onPress: () => void
  /**
   * Can be called only while the add-on is chosen, because the variants are not rendered before
   * that.
   */
  onChoose: (variant: AddOnVariant) => void
}

/** An add-on with its price. Its variants appear once it is chosen. */
export function AddOnCard({ addOn, offer = {}, choice, onPress, onChoose }: AddOnCardProps) {
  const t = useTexts()
  const currency = useCurrency()
  // The instalment note needs both `isInstallmentPartial` on the add-on and `installmentData` on
  // the offer. Its wording then depends on whether the stay is yearly.
  const { item, subItem = [], convertedPrice, description, isRecurring, isInstallmentPartial, is_rent_modem } = addOn
  const hasVariants = subItem.length > 0
  // Yearly is tested first, so it wins if both flags are set. The word is used only behind the
  // price of a recurring add-on without variants: a monthly offer shows the price, a slash and the
  // text of 'common.months'.
  const unit = t(offer.isYearly ? 'common.years' : offer.isMonthly ? 'common.months' : 'common.days', { count: 0 })

  // The test is for undefined and not for false, so an add-on that carries `is_rent_modem` with
  // the value false also takes the second branch. That branch builds the note with `rentOf` and
  // formats the price without passing a currency. The first uses the variant's own description, or
  // an empty note, and formats with the current currency.
  const describe = (variant: AddOnVariant) =>
    is_rent_modem === undefined
      ? { note: variant.description ?? '', price: `+ ${formatExactPrice(variant.price, currency)}` }
      : { note: rentOf(variant, t), price: `+ ${Money.format(variant.price)}` }

  return (
    <View style={[styles.card, choice && styles.chosen]}>
      <RumoraPressable
        role="checkbox"
        aria-checked={choice !== undefined}
        style={styles.head}
        onPress={onPress}
        {...generateTestLabel(`add-on-${item?.name}`)}
      >
        <View style={styles.row}>
          <View style={styles.words}>
            <RumoraText size={16} bold>
              {chargeName(item?.name ?? '', t)}
            </RumoraText>
            {!hasVariants && <RumoraText>{isRecurring ? `${convertedPrice} /${unit}` : convertedPrice}</RumoraText>}
            {isInstallmentPartial && offer.installmentData && (
              <RumoraText size={12} style={styles.quiet}>
                {t(offer.isYearly ? 'addOn.divEach' : 'addOn.addEach')}
              </RumoraText>
            )}
          </View>
          {choice ? (
            <Icon name="checkmark" size={Layout.smallIconSize} color={Colors.rumoraRed} />
          ) : (
            <RumoraText bold style={styles.notChosen}>
              {t('addOn.notSelected')}
            </RumoraText>
          )}
        </View>
        {!hasVariants && description ? (
          <RumoraText size={12} style={styles.description}>
            {description}
          </RumoraText>
        ) : null}
      </RumoraPressable>
      {hasVariants && choice && (
        <View style={styles.variants}>
          <AddOnVariants addOn={addOn} selectedId={choice._id} describe={describe} onChoose={onChoose} />
        </View>
      )}
    </View>
  )
}

/**
 * Padding and border add up to 2 in both states: 1 + 1 normally and 0 + 2 when chosen. Whoever
 * changes one of the four numbers must keep the sums equal.
 */
const styles = StyleSheet.create({
  // The padding keeps the content in place when the border of a chosen card becomes thicker.
  card: { padding: 1, borderWidth: 1, borderRadius: Layout.baseRadius, borderColor: Colors.gray },
  chosen: { padding: 0, borderWidth: 2, borderColor: Colors.rumoraRed },
  head: { gap: Layout.smallMargin, padding: Layout.baseMargin },
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  words: { flex: 1 },
  quiet: { color: Colors.dimgray },
  notChosen: { color: Colors.rumoraDarkred },
  variants: { paddingRight: Layout.baseMargin },
  description: {
    paddingTop: Layout.smallMargin,
    borderTopWidth: 1,
    borderColor: Colors.lightGray,
    color: Colors.dimgray,
  },
})
