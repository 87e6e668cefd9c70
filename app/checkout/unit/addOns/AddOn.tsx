/*
 * Lists the offered add-ons with checkboxes and keeps the selection in the store, where other code
 * can read it. When the offer or the extended booking changes, an effect replaces the selection
 * with the defaults from `preselect`. After that, each press computes a new selection from the
 * current one with a helper and dispatches it whole. An add-on with variants shows them below its
 * row once it is ticked, and one without variants shows its price.
 */
import { useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { FailureView } from '@/components/FailureView'
import { RumoraCheckbox } from '@/components/fields/RumoraCheckbox'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { Money } from '@/core/money'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { setSelectedAddOns } from '@/property/actions'
import { chargeName } from '@/stays/shared/chargeName'

import { requestAddOn } from '../../bid/addOnActions'
import { getAddOn } from '../../selectors'
import type { AddOnItem } from '../../types'
import { explainRow } from '../price/priceRows'
import { logUnitEvent } from '../unitEvents'
import { chooseVariant, findChoice, preselect, toggleAddOn } from './addOnChoice'
import { AddOnVariants } from './AddOnVariants'

export interface AddOnProps {
  /** The ids of the add-ons in the booking that is extended. */
  parentAddOn: string[]
  /**
   * Passed on to `preselect` together with the earlier ids, so it affects only which add-ons start
   * ticked.
   */
  isExtendBooking: boolean
}

/** The add-ons of a home as a checklist. Ticked add-ons are part of the price and of the bid. */
export function AddOn({ parentAddOn, isExtendBooking }: AddOnProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const offered = useAppSelector(state => state.paymentReducer.addOn)
  const error = useAppSelector(state => state.paymentReducer.addOnError)
  const addOns = useAppSelector(getAddOn)
  const chosen = useAppSelector(state => state.accommodationReducer.selectedAddOns)

  // Joined into a string so that the effect compares the ids by value. A caller that passes a new
  // array with the same ids on each render would otherwise run the effect again and wipe out the
  // guest's choices. The ids must not contain a comma, because the effect splits the string at
  // commas.
  const earlier = parentAddOn.join()
  // A layout effect, so that the price never appears without the add-ons that are ticked by default.
  useLayoutEffect(() => {
    // Replaces the whole selection and does not merge, so a newly loaded offer also discards what
    // the guest had ticked.
    dispatch(setSelectedAddOns(preselect(offered, earlier.split(','), isExtendBooking)))
  }, [dispatch, offered, earlier, isExtendBooking])

  function toggle(addOn: AddOnItem) {
    // Only ticking is logged. If the add-on is already chosen, this press removes it and no event
    // is sent. `chosen` is the selection of the current render, so the order of the two dispatches
    // does not affect the result.
    const event = findChoice(chosen, addOn) ? undefined : eventOf(addOn)
    if (event) dispatch(logUnitEvent(event))
    dispatch(setSelectedAddOns(toggleAddOn(chosen, addOn)))
  }

  // Comes before the check for an empty list, because a failed request may leave no add-ons, and
  // the guest would then see neither the failure nor the retry.
  if (error !== null) return <FailureView reason={error} onRetry={() => dispatch(requestAddOn())} />
  if (addOns.length === 0) return null
  return (
    <View style={styles.list}>
      {addOns.map(addOn => {
        const { _id, item, description, subItem = [], totalPrice = 0 } = addOn
        // For an add-on with variants, the `_id` of the choice marks the selected variant in the
        // list below the row.
        const choice = findChoice(chosen, addOn)
        // The untranslated name goes into the test labels, which therefore stay the same in every
        // language. Only the translated name is shown and read aloud.
        const backendName = item?.name ?? ''
        const name = chargeName(backendName, t)
        return (
          <View key={_id}>
            <View style={styles.row}>
              <RumoraCheckbox
                checked={choice !== undefined}
                onChange={() => toggle(addOn)}
                aria-label={name}
                accessibilityLabel={`add-on-${backendName}`}
              />
              <RumoraText style={styles.name}>{name}</RumoraText>
              {description !== '' && (
                <RumoraPressable
                  aria-label={`${t('common.details')}: ${name}`}
                  hitSlop={12}
                  onPress={() => explainRow(description, t)}
                  {...generateTestLabel(`add-on-info-${backendName}`)}
                >
                  <Icon name="information-circle-outline" size={Layout.tinyIconSize} color={Colors.dimgray} />
                </RumoraPressable>
              )}
              {choice && subItem.length === 0 && (
                <RumoraText style={styles.price}>{Money.format(totalPrice)}</RumoraText>
              )}
            </View>
            {choice && subItem.length > 0 && (
              <AddOnVariants
                addOn={addOn}
                selectedId={choice._id}
                onChoose={variant => dispatch(setSelectedAddOns(chooseVariant(chosen, addOn, variant)))}
              />
            )}
          </View>
        )
      })}
    </View>
  )
}

/** The analytics events of add-ons, by a word that the name of the add-on contains. */
const eventsByWord = { linen: 'linen_cleaning', internet: 'internet_package', dust: 'dust_mite_cleaning_service' }

/**
 * Searches the lower-case name for the words in the order of the table, and the first match wins.
 * A name such as "Linen change" contains 'linen' and gives 'click_linen_cleaning'. A missing name
 * or one without a known word gives undefined, and `toggle` then logs nothing.
 */
function eventOf({ item }: AddOnItem) {
  const name = item?.name?.toLowerCase() ?? ''
  const found = Object.entries(eventsByWord).find(([word]) => name.includes(word))
  return found && `click_${found[1]}`
}

const styles = StyleSheet.create({
  list: { paddingTop: Layout.tinyMargin, borderTopWidth: 1, borderColor: Colors.lightGray },
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin, minHeight: Layout.controlHeight },
  name: { flexShrink: 1 },
  price: { flexGrow: 1, textAlign: 'right' },
})
