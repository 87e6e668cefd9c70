import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { requestSaveCard } from '@/account/actions'
import { BrandName } from '@/components/BrandName'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { FormFrame } from '@/components/fields/FormFrame'
import { useForm } from '@/components/fields/useForm'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { dismissKeyboard } from '@/platform/keyboard'
import { askUser } from '@/platform/systemQuestion'

import { Veritrans } from '../../cardGateway'
import { checkCard, noCard, readCard, saveWords, type CardForm } from './card'
import { CardFields } from './CardFields'
import { createToken } from './tokens'

/** Saves a card for later payments. The backend stores the tokens of two card services, but not the card number. */
export default function AddCreditCardScreen({ route }: ScreenProps<'addCreditCard'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const [card, setCard] = useState(noCard)
  const [isSaving, setIsSaving] = useState(false)
  const form = useForm<keyof CardForm>()

  async function save() {
    const typed = readCard(card)
    const { month: card_exp_month, year: card_exp_year } = typed
    const [token, registration] = await Promise.all([
      createToken(typed),
      Veritrans.registerCard({ card_number: card.cardNumber, card_exp_month, card_exp_year }),
    ])
    const { saved_token_id: midtransToken, masked_card: maskedCC, status_code } = registration ?? {}
    const isAccepted = token?.status === 'VERIFIED' && token.id && String(status_code) === '200'
    if (!isAccepted || !midtransToken || !maskedCC) {
      return askUser({ title: token?.failure_reason ?? t('addCard.failed') })
    }
    const result = await dispatch(
      requestSaveCard({ xenditToken: token.id, midtransTokenEx: '', midtransToken, maskedCC }),
    )
    if (result.status === 'failed') {
      return DropdownHolder.alert('error', `${t('addCard.failed')}, ${result.reason}`)
    }
    DropdownHolder.alert('success', t('addCard.success'))
    return NavigationService.isInFront(route.key) && route.params.onClose()
  }

  async function submit() {
    dismissKeyboard()
    if (isSaving || !form.check(checkCard(card, saveWords(t)))) return
    setIsSaving(true)
    await save()
    setIsSaving(false)
  }

  return (
    <RumoraScreen
      header={<RumoraHeader title={t('addCard.title')} renderLeftItem={() => <RumoraNavigationButton />} />}
      isBusy={isSaving}
    >
      <FormFrame handle={form.frame} style={styles.form}>
        <CardFields
          card={card}
          onChange={part => setCard(all => ({ ...all, ...part }))}
          form={form}
          words={saveWords(t)}
        />
        <View aria-hidden style={styles.badges}>
          <View style={styles.safe}>
            <Icon name="shield-checkmark-outline" size={Layout.smallIconSize} color={Colors.dimgray} />
          </View>
          <BrandName name="VISA" size={14} />
          <BrandName name="Mastercard" size={14} />
        </View>
        <RumoraButton caption={t('addUserBank.submit')} onPress={submit} accessibilityLabel="submit-card-button" />
      </FormFrame>
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  form: { gap: Layout.baseMargin },
  badges: { flexDirection: 'row', alignItems: 'center', gap: Layout.baseMargin },
  safe: { flex: 1 },
})
