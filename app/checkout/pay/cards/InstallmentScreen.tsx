import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraTextboxPicker } from '@/components/fields/RumoraTextboxPicker'
import { useForm } from '@/components/fields/useForm'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraText } from '@/components/RumoraText'
import { useHardwareBack } from '@/components/useHardwareBack'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { dismissKeyboard } from '@/platform/keyboard'

import { withOrder } from '../../order/withOrder'
import { getInstallmentBanks } from '../../selectors'
import { setInstallmentTerm } from '../../updates'
import { askToWait } from '../askToWait'
import { PayNowPage } from '../PayNowPage'
import { binOf, checkCard, hashOf, noCard, payWords, readCard, type CardForm } from './card'
import { CardFields } from './CardFields'
import { authenticateToken, createToken } from './tokens'
import { useCardPromo } from './useCardPromo'
import { usePayByCard, type ReusableToken } from './usePayByCard'

/** Lets the guest pay by card in monthly instalments. */
function InstallmentScreen({ route }: ScreenProps<'installment'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const banks = useAppSelector(getInstallmentBanks)
  const [choice, setChoice] = useState<{ bank: number; term: number }>()
  const [card, setCard] = useState(noCard)
  const { pay, isBusy, offer } = usePayByCard('installment')
  const { title = 'common.Installment', handleBack } = route.params ?? {}
  useHardwareBack(() => {
    handleBack?.()
    return true
  }, Boolean(handleBack))

  const bank = choice && banks[choice.bank]
  const term = choice && bank?.installment[choice.term]
  const form = useForm<'bank' | 'duration' | keyof CardForm>()
  const words = { ...payWords(t), noCvv: t('addCard.error.cvv.required'), wrongCvv: t('addCard.error.cvv.invalid') }
  const typed = readCard(card)
  useCardPromo(typed.digits, card.cvv, route.params ?? {})
  // Removes the fee of the chosen term when the guest leaves the screen.
  useEffect(() => () => void dispatch(setInstallmentTerm({ installmentTerm: undefined })), [dispatch])

  function choose(next: { bank: number; term: number }) {
    setChoice(next)
    form.forget('bank')
    form.forget('duration')
    dispatch(setInstallmentTerm({ installmentTerm: banks[next.bank]?.installment[next.term] }))
  }

  function openBanks() {
    NavigationService.navigate('rumoraSelectionModal', {
      title: 'paymentPage.chooseBank',
      itemList: banks.map(({ text }) => text),
      selectedIndex: choice?.bank,
      onSelect: index => choose({ bank: index, term: 0 }),
    })
  }

  function openTerms() {
    if (!choice) return
    NavigationService.navigate('rumoraSelectionModal', {
      title: 'creditCard.duration.title',
      itemList: (bank?.installment ?? []).map(({ terms }) => t('common.months', { count: terms })),
      selectedIndex: choice.term,
      onSelect: index => choose({ ...choice, term: index }),
    })
  }

  /** Requests a reusable token if the deposit is paid now. Its id is "" if there is no token. */
  async function prepare(): Promise<ReusableToken> {
    const deposit = offer?.payDeposit ? (offer.accommodation.depositAmount ?? 0) : 0
    if (deposit <= 0) return { id: '' }
    const token = await createToken(typed, deposit)
    const failure = t('paymentPage.alert.errorBooking')
    if (token?.status !== 'VERIFIED' || !token.id) return { id: '', warning: token?.failure_reason ?? failure }
    const isAuthenticated = authenticateToken(token.id, deposit, card.cvv)
    return { id: token.id, warning: isAuthenticated.then(isValid => (isValid ? undefined : failure)) }
  }

  function payNow() {
    dismissKeyboard()
    const isValid = form.check({
      bank: !bank && t('creditCard.bank.req'),
      duration: !term && t('creditCard.duration.req'),
      ...checkCard(card, words),
    })
    if (!isValid) return DropdownHolder.alert('warn', '', `${t('notif.error')}\n${t('notif.checkForm')}`)
    return offer && askToWait(offer, start)
  }

  const start = () => {
    const installment = { bank: bank?.value, installment_term: term?.terms }
    return pay({
      card: {
        card_number: card.cardNumber,
        card_exp_month: typed.month,
        card_exp_year: typed.year,
        card_cvv: card.cvv,
        ...installment,
      },
      prepare,
      toParameters: ({ offer: order, tokenId, xenditToken, transaction_details }) => ({
        transData: {
          payment_type: 'credit_card',
          credit_card: { ...installment, token_id: tokenId, bins: [bank?.value] },
          transaction_details,
        },
        cc_bin: binOf(typed.digits),
        hashcc: hashOf(typed.digits, card.cvv),
        tokenId,
        installmentBank: bank?.value,
        installmentTerm: term?.terms,
        installmentPercent: order.adminFee?.percentage ?? 0,
        installmentFee: order.adminFee?.amount ?? 0,
        ccInstallment: true,
        xenditToken,
      }),
    })
  }

  return (
    <PayNowPage title={t(title)} onPayNow={payNow} onBack={handleBack} isBusy={isBusy} frame={form.frame}>
      <View style={styles.banner}>
        <Icon name="card-outline" size={Layout.smallIconSize} />
        <View>
          <RumoraText bold>{t('paymentMethods.installment')}</RumoraText>
          <RumoraText size={12}>{t('paymentMethods.installmentNote')}</RumoraText>
        </View>
      </View>
      <View {...form.place('bank')} style={styles.row}>
        <RumoraTextboxPicker
          label={t('creditCard.bank.label')}
          value={bank?.text ?? ''}
          containerStyle={styles.half}
          accessibilityLabel="bank-picker"
          errorMessage={form.errors.bank}
          onPress={openBanks}
        />
        {bank && (
          <RumoraTextboxPicker
            label={t('creditCard.duration.label')}
            value={term ? t('common.months', { count: term.terms }) : ''}
            containerStyle={styles.half}
            accessibilityLabel="duration-picker"
            errorMessage={form.errors.duration}
            onPress={openTerms}
          />
        )}
      </View>
      <CardFields
        card={card}
        onChange={part => setCard(all => ({ ...all, ...part }))}
        form={form}
        words={words}
        editable={!isBusy}
      />
    </PayNowPage>
  )
}

export default withOrder(InstallmentScreen)

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.baseMargin,
    padding: Layout.baseMargin,
    borderRadius: 5,
    backgroundColor: Colors.lightergray,
  },
  row: { flexDirection: 'row', gap: Layout.baseMargin },
  half: { flex: 1 },
})
