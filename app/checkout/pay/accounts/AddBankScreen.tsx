import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { fetchUserData, requestOTPBankAccount, requestVerifyOTPBankAccount } from '@/account/actions'
import { getUserData } from '@/account/selectors'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { CodeInput } from '@/components/fields/CodeInput'
import { FieldMessage } from '@/components/fields/FieldMessage'
import { FormFrame } from '@/components/fields/FormFrame'
import { RumoraTextbox } from '@/components/fields/RumoraTextbox'
import { useForm } from '@/components/fields/useForm'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { Timer } from '@/components/Timer'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { reasonText } from '@/core/texts/reasonText'
import { clock } from '@/core/time/clock'
import { MINUTE } from '@/core/time/durations'
import lock from '@/images/bookings/verification-lock.svg'
import messageOnPhone from '@/images/bookings/verification-message.svg'
import { askUser } from '@/platform/systemQuestion'

import { requestIrisBanks } from '../../referenceActions'
import { RumoraIrisBankPicker } from './RumoraIrisBankPicker'
import { useAccount, type AccountState } from './useAccount'

type CodeChannel = 'sms' | 'wa'

/**
 * Adds a bank account for the refund of a deposit, which the guest verifies with a code. `AddBankAccountScreen` changes
 * the saved account in "My Payments".
 */
export default function AddBankScreen({ route }: ScreenProps<'addBankAccount'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const [step, setStep] = useState<'account' | 'channel' | 'code'>('account')
  const [channel, setChannel] = useState<CodeChannel>('sms')
  const [isBusy, setIsBusy] = useState(false)
  const state = useAccount()
  useEffect(() => void dispatch(requestIrisBanks()), [dispatch])

  const leave = () =>
    askUser({
      message: t('addUserBank.cancel'),
      buttons: [{ text: t('common.Cancel') }, { text: t('common.OK'), onPress: NavigationService.goBack }],
    })

  async function sendCode(by: CodeChannel): Promise<boolean> {
    setChannel(by)
    setIsBusy(true)
    const result = await dispatch(requestOTPBankAccount(by))
    setIsBusy(false)
    if (result.status === 'failed') askUser({ message: reasonText(result.reason, t) })
    else setStep('code')
    return result.status === 'success'
  }

  async function verify(otp: string) {
    const { bank, accountName, accountNumber } = state.trimmed
    const account = { accountName, accountNumber, accountBankCode: bank, accountBankSource: bank }
    setIsBusy(true)
    const result = await dispatch(requestVerifyOTPBankAccount({ otp, ...account }))
    if (result.status === 'success') {
      DropdownHolder.alert('success', t('notif.otpSuccess'))
      await dispatch(fetchUserData())
      if (NavigationService.isInFront(route.key)) route.params?.onSuccess?.()
    } else {
      const reasons: Partial<Record<string, string>> = {
        invalidOTP: t('addUserBank.code.invalid'),
        expiredOTP: t('addUserBank.code.expired'),
      }
      DropdownHolder.alert('warn', '', reasons[result.errorCode ?? ''] ?? result.reason)
    }
    setIsBusy(false)
  }

  return (
    <RumoraScreen
      header={
        <RumoraHeader
          title={t('addUserBank.title')}
          renderLeftItem={() => <RumoraNavigationButton onPress={leave} />}
        />
      }
      isBusy={isBusy}
    >
      {step === 'account' && <AccountStep state={state} onNext={() => setStep('channel')} />}
      {step === 'channel' && <ChannelStep onChoose={sendCode} onBack={() => setStep('account')} />}
      {step === 'code' && <CodeStep onVerify={verify} onResend={() => sendCode(channel)} />}
    </RumoraScreen>
  )
}

function AccountStep({ state, onNext }: { state: AccountState; onNext: () => void }) {
  const t = useTexts()
  const user = useAppSelector(getUserData)
  const { account, isChecking, check, changeBank, changeNumber } = state
  const form = useForm<'bank' | 'accountNumber'>({}, account)
  const { errorMessage = '', ...numberField } = form.field('accountNumber', changeNumber)

  const needsCheck = !isChecking && account.accountName === ''

  const checkAccount = () =>
    form.check({
      bank: !account.bank && t('addUserBank.bank.error'),
      accountNumber: !account.accountNumber.trim() && t('addUserBank.accNo.error'),
    }) && check()

  return (
    <FormFrame handle={form.frame} style={styles.form}>
      <View style={styles.notice}>
        <Icon name="information-circle-outline" size={Layout.tinyIconSize} color={Colors.black} />
        <RumoraText style={styles.noticeText}>
          {t('addUserBank.holder')} <RumoraText bold>{user.isLoggedIn && user.name}</RumoraText>
        </RumoraText>
      </View>
      <RumoraIrisBankPicker
        label={t('addUserBank.bank.choose')}
        bank={account.bank}
        onChange={changeBank}
        editable={!isChecking}
        errorMessage={form.errors.bank}
        labelStyle={styles.hidden}
        textProps={{ size: 16, numberOfLines: 1 }}
        style={[styles.box, styles.bank]}
      />
      <View>
        <RumoraTextbox
          bordered
          placeholder={t('addUserBank.accNo.input')}
          value={account.accountNumber}
          {...numberField}
          isError={errorMessage !== ''}
          editable={!isChecking}
          keyboardType="number-pad"
          maxLength={20}
          containerStyle={styles.box}
          accessibilityLabel="account-number-input"
        >
          <RumoraPressable
            {...generateTestLabel('check-account-button')}
            onPress={checkAccount}
            disabled={isChecking}
            style={styles.check}
          >
            <RumoraText bold={needsCheck} style={needsCheck ? styles.red : styles.quiet}>
              {t(isChecking ? 'addUserBank.checking' : 'addUserBank.check')}
            </RumoraText>
          </RumoraPressable>
        </RumoraTextbox>
        <FieldMessage message={errorMessage} />
      </View>
      <View {...generateTestLabel('account-holder')} style={styles.holder}>
        <RumoraText size={12} style={styles.quiet}>
          {t('addUserBank.name.title')}
        </RumoraText>
        <RumoraText size={16} bold>
          {account.accountName.toUpperCase() || '-'}
        </RumoraText>
      </View>
      <RumoraButton
        caption={t('common.Next')}
        onPress={onNext}
        disabled={!account.accountName || isChecking}
        accessibilityLabel="next-button"
      />
    </FormFrame>
  )
}

function ChannelStep({ onChoose, onBack }: { onChoose: (channel: CodeChannel) => unknown; onBack: () => void }) {
  const t = useTexts()
  return (
    <View style={styles.step}>
      <RumoraImage source={messageOnPhone} style={styles.message} />
      <RumoraText role="heading" size={18} bold style={styles.centred}>
        {t('addUserBank.code.title')}
      </RumoraText>
      <RumoraText style={styles.centred}>{t('addUserBank.code.ways')}</RumoraText>
      <View style={styles.channels}>
        <RumoraButton
          type="bordered"
          icon="commenting-o"
          caption={t('addUserBank.code.sms')}
          onPress={() => onChoose('sms')}
          style={styles.channel}
          accessibilityLabel="sms-button"
        />
        <RumoraButton
          icon="whatsapp"
          caption={t('addUserBank.code.whatsApp')}
          noFormatting
          onPress={() => onChoose('wa')}
          style={styles.channel}
          accessibilityLabel="whatsapp-button"
        />
      </View>
      <RumoraButton
        type="text"
        caption={t('addUserBank.code.back')}
        noFormatting
        onPress={onBack}
        accessibilityLabel="other-account-button"
      />
    </View>
  )
}

interface CodeStepProps {
  onVerify: (code: string) => Promise<unknown>
  /** Returns whether a new code was sent. */
  onResend: () => Promise<boolean>
}

function CodeStep({ onVerify, onResend }: CodeStepProps) {
  const t = useTexts()
  const user = useAppSelector(getUserData)
  const [code, setCode] = useState('')
  /** When the guest can request the next code, in Unix milliseconds. 0 means now. */
  const [resendTime, setResendTime] = useState(0)

  async function change(text: string) {
    setCode(text)
    if (text.length !== 6 || text === code) return
    await onVerify(text)
    setCode('')
  }
  async function resend() {
    if (resendTime > 0 || !(await onResend())) return
    setResendTime(clock.now() + MINUTE)
    DropdownHolder.alert('success', '', t('notif.otpSent'))
  }

  return (
    <View style={styles.step}>
      <RumoraImage source={lock} style={styles.lock} />
      <RumoraText role="heading" size={18} bold style={styles.centred}>
        {t('addUserBank.code.enter')}
      </RumoraText>
      <RumoraText style={styles.centred}>
        {t('addUserBank.code.sentTo')} <RumoraText bold>{masked((user.isLoggedIn && user.phone) || '')}</RumoraText>
      </RumoraText>
      <CodeInput
        value={code}
        onChange={change}
        aria-label={t('addUserBank.code.enter')}
        accessibilityLabel="code-input"
      />
      <RumoraText style={styles.centred}>{t('addUserBank.code.missing')}</RumoraText>
      <RumoraPressable {...generateTestLabel('resend-button')} onPress={resend} style={styles.resend}>
        {resendTime > 0 ? (
          <Timer
            expiredTime={resendTime}
            onTimeOut={() => setResendTime(0)}
            customRender={(count = 0) => (
              <RumoraText style={styles.quiet}>{`${t('otp.resendIn')}(${Math.max(0, count)})`}</RumoraText>
            )}
          />
        ) : (
          <RumoraText bold>{t('otp.resend')}</RumoraText>
        )}
      </RumoraPressable>
    </View>
  )
}

/** For example "628******789". */
const masked = (phone: string) =>
  phone.replace(/(\d{3})(\d+)(\d{3})/, (_, start: string, middle: string, end: string) =>
    [start, '*'.repeat(middle.length), end].join(''),
  )

const styles = StyleSheet.create({
  form: { gap: Layout.baseMargin },
  notice: {
    flexDirection: 'row',
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    borderRadius: 5,
    backgroundColor: Colors.lightergray,
  },
  noticeText: { flex: 1 },
  hidden: { display: 'none' },
  box: {
    height: Layout.controlHeight,
    marginBottom: 0,
    paddingRight: Layout.smallMargin,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.lightGray,
  },
  bank: { paddingLeft: Layout.smallMargin },
  check: { justifyContent: 'center', height: Layout.controlHeight, paddingHorizontal: Layout.tinyMargin },
  holder: {
    minHeight: 55,
    justifyContent: 'center',
    paddingHorizontal: Layout.baseMargin,
    borderRadius: 5,
    backgroundColor: Colors.lightergray,
  },
  step: { gap: Layout.baseMargin, padding: Layout.hugeMargin },
  message: { alignSelf: 'center', width: 150, height: 150 },
  lock: { alignSelf: 'center', width: 80, height: 90 },
  centred: { textAlign: 'center' },
  channels: { flexDirection: 'row', gap: Layout.baseMargin },
  channel: { flex: 1 },
  resend: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  quiet: { color: Colors.dimgray },
  red: { color: Colors.rumoraDarkred },
})
