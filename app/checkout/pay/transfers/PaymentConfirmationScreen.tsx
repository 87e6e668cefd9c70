import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { BrandName } from '@/components/BrandName'
import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { Divider } from '@/components/Divider'
import { FailureView } from '@/components/FailureView'
import { FormFrame } from '@/components/fields/FormFrame'
import { maskText } from '@/components/fields/maskText'
import { RumoraCheckbox } from '@/components/fields/RumoraCheckbox'
import { RumoraTextInput } from '@/components/fields/RumoraTextInput'
import { useForm } from '@/components/fields/useForm'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraText } from '@/components/RumoraText'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { Money } from '@/core/money'
import type { ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'
import { requestActiveBooking } from '@/stays/actions'
import type { Bid } from '@/stays/shared/bid'

import { openMyBookings, openStay } from '../../order/paidStay'
import { requestBanks, requestIrisBanks } from '../../referenceActions'
import { getBanks } from '../../selectors'
import { BankAccountFields, type AccountField } from '../accounts/BankAccountFields'
import { useAccount } from '../accounts/useAccount'
import { Copyable } from '../Copyable'
import { PaymentPage } from '../PaymentPage'
import { PayNowTerms } from '../PayNowTerms'
import { TimeLeft } from '../TimeLeft'
import { useCover } from '../useCover'
import { usePaymentPage } from '../usePaymentPage'
import { confirmPayment } from './transferActions'

/** Shows the account and the amount for a manual transfer, and lets the guest confirm the transfer. */
export default function PaymentConfirmationScreen({ route }: ScreenProps<'paymentConfirmation'>) {
  const t = useTexts()
  const askToLeave = () =>
    askUser({
      title: t('common.confirmation'),
      message: t('alert.cancel'),
      buttons: [{ text: t('common.No') }, { text: t('common.Yes'), onPress: openMyBookings }],
    })
  const page = usePaymentPage({
    routeKey: route.key,
    ...route.params,
    type: 'bank_transfer',
    onBack: askToLeave,
  })
  const { amount } = page
  const transfer = useTransfer(page.bid)

  // Opens the stay if the guest has already confirmed the transfer.
  const confirmedBid = page.bid?.status === 'needConf' ? page.bid : undefined
  useEffect(() => {
    if (confirmedBid) void openStay(confirmedBid)
  }, [confirmedBid])

  return (
    <PaymentPage
      title={t('bankTransfer.confTitle')}
      page={page}
      isBusy={transfer.isSending || transfer.account.isChecking}
      mayBePaid
      isForm
    >
      {({ payment }) => (
        <FormFrame handle={transfer.form.frame} extendsToBottom style={styles.page}>
          <View style={styles.notice}>
            <Icon name="alert-circle-outline" size={Layout.smallIconSize} color={Colors.rumoraRed} />
            <RumoraText style={styles.noticeText}>{t('bankTransfer.fillPage')}</RumoraText>
          </View>
          <RumoraText style={styles.quiet}>{t('bankTransfer.fillPage2')}</RumoraText>
          <TimeLeft deadline={page.deadline} onTimeOut={page.handleTimeOut} />
          <RumoraText style={styles.quiet}>{t('bankTransfer.pleaseTransfer')}</RumoraText>
          <Receiver bankId={payment?.bank} />
          <Divider size="tiny" color={Colors.lightGray} />
          <Copyable text={String(amount)} message={t('notif.priceCopied')} label="copy-price">
            <RumoraText style={styles.quiet}>{t('bankTransfer.total')}</RumoraText>
            <RumoraText {...generateTestLabel('payment-amount')} size={18} bold style={styles.amount}>
              {Money.format(amount)}
            </RumoraText>
          </Copyable>
          <View style={[styles.notice, styles.code]}>
            <Icon name="alert-circle-outline" size={Layout.smallIconSize} color={Colors.rumoraDarkred} />
            <RumoraText style={[styles.noticeText, styles.codeText]}>{t('bankTransfer.uniqueCode')}</RumoraText>
          </View>
          <RumoraText bold>{t('bankTransfer.ensure')}</RumoraText>
          <View>
            {[t('bankTransfer.sameAsGuest'), t('bankTransfer.validNo'), t('bankTransfer.sameName')].map(line => (
              <View key={line} style={styles.point}>
                <RumoraText style={styles.quiet}>•</RumoraText>
                <RumoraText style={[styles.quiet, styles.noticeText]}>{line}</RumoraText>
              </View>
            ))}
          </View>
          <TransferForm transfer={transfer} />
        </FormFrame>
      )}
    </PaymentPage>
  )
}

/** The state of the form with which the guest confirms a transfer. */
function useTransfer(bid: Bid = {}) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const account = useAccount(useAppSelector(state => state.userReducer.userData?.bankAccountInfo))
  const [paymentAmount, setPaymentAmount] = useState('')
  const { isBusy, cover } = useCover()
  const [isKept, setIsKept] = useState(true)
  const form = useForm<AccountField | 'paymentAmount'>({}, account.account)
  useEffect(() => void dispatch(requestIrisBanks()), [dispatch])

  async function confirm() {
    const { bank: bankSource, accountNumber, accountName } = account.trimmed
    const isValid = form.check({
      bank: !bankSource && t('bankTransfer.bankName.error'),
      accountNumber: !accountNumber && t('bankTransfer.accNo.error'),
      accountName: !accountName && t('bankTransfer.accName.error'),
      paymentAmount: !paymentAmount && t('bankTransfer.paymentAmount.error'),
    })
    if (!isValid) return DropdownHolder.alert('error', '', `${t('notif.error')}\n${t('notif.checkForm')}`)

    const genId = bid._id ?? ''
    const result = await dispatch(
      confirmPayment(bid.genId ?? '', {
        genId,
        bankSource,
        accountName,
        accountNumber,
        amount: paymentAmount.replace(/\D/g, ''),
        bank: bid.payment?.bank ?? '',
        saveBT: isKept ? 1 : undefined,
      }),
    )
    if (result.status === 'failed') return DropdownHolder.alert('error', '', result.reason)
    void dispatch(requestActiveBooking())
    await openStay(bid)
    return DropdownHolder.alert('success', '', t('bankTransfer.successConf'))
  }

  return {
    account,
    form,
    paymentAmount,
    setPaymentAmount,
    isKept,
    setIsKept,
    isSending: isBusy,
    confirm: () => cover(confirm),
  }
}

/** Rumora's bank account that receives the transfer. */
function Receiver({ bankId }: { bankId?: string }) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const banks = useAppSelector(state => getBanks(state.persistedReducer))
  const isLoading = useAppSelector(state => state.paymentReducer.isLoadingBanks)
  const bank = banks.find(({ id }) => id === bankId)
  const isMissing = !bank
  const [hasLoaded, setHasLoaded] = useState(false)
  useEffect(() => {
    if (isMissing) void dispatch(requestBanks({ section: 'booking' })).then(() => setHasLoaded(true))
  }, [isMissing, dispatch])

  if (!bank) {
    if (isLoading || !hasLoaded) return <CustomActivityIndicator />
    const retry = () => dispatch(requestBanks({ section: 'booking' }))
    return <FailureView reason={DEFAULT_ERROR_MESSAGE} onRetry={retry} />
  }
  const { name, branch, accountNumber = '', accountName } = bank
  return (
    <Copyable text={accountNumber} message={t('notif.accNumberCopied')} label="copy-account">
      <View style={styles.bank}>
        <BrandName name={name} size={14} />
        <RumoraText>{[name, branch].filter(Boolean).join(' - ')}</RumoraText>
      </View>
      <RumoraText {...generateTestLabel('account-number')} selectable size={18} bold style={styles.number}>
        {accountNumber}
      </RumoraText>
      <RumoraText style={styles.quiet}>{accountName}</RumoraText>
    </Copyable>
  )
}

function TransferForm({ transfer }: { transfer: ReturnType<typeof useTransfer> }) {
  const t = useTexts()
  const { account, form, paymentAmount, setPaymentAmount, isKept, setIsKept, confirm } = transfer
  return (
    <View style={styles.form}>
      <RumoraText role="heading" size={16} bold>
        {t('bankTransfer.confirmYourPayment')}
      </RumoraText>
      <BankAccountFields
        state={account}
        form={form}
        labels={{
          bank: t('bankTransfer.bankName.label'),
          accountNumber: t('bankTransfer.accNo.label'),
          accountName: t('bankTransfer.accName.label'),
        }}
      />
      <RumoraTextInput
        label={t('bankTransfer.paymentAmount.label')}
        value={paymentAmount}
        keyboardType="number-pad"
        accessibilityLabel="payment-amount-input"
        {...form.field('paymentAmount', text => setPaymentAmount(maskText(text, 'money')))}
      />
      <RumoraCheckbox
        checked={isKept}
        onChange={setIsKept}
        label={t('bankTransfer.saveAcc')}
        labelLines={2}
        accessibilityLabel="save-account"
      />
      <PayNowTerms onPayNow={confirm} caption={t('common.Confirm')} hasOwnTerms />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  notice: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  noticeText: { flex: 1 },
  code: { padding: Layout.baseMargin, borderRadius: 5, backgroundColor: Colors.rumoraBackgroundRed },
  codeText: { color: Colors.rumoraDarkred },
  point: { flexDirection: 'row', gap: Layout.smallMargin },
  quiet: { color: Colors.dimgray },
  amount: { color: Colors.rumoraDarkred },
  bank: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  number: { letterSpacing: 2 },
  form: {
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.lightGray,
  },
})
