import { StyleSheet } from 'react-native'

import { requestSaveBankAccount } from '@/account/actions'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { FormFrame } from '@/components/fields/FormFrame'
import { useForm } from '@/components/fields/useForm'
import { Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { dismissKeyboard } from '@/platform/keyboard'
import { askUser } from '@/platform/systemQuestion'

import { BankAccountFields, type AccountField } from './BankAccountFields'
import { useAccount } from './useAccount'

/**
 * Adds or changes the saved bank account in "My Payments". `AddBankScreen` adds an account for the refund of a deposit.
 */
export default function AddBankAccountScreen({ route }: ScreenProps<'addBankAccount'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { title, isUpdate, onClose } = route.params ?? {}
  const saved = useAppSelector(state => state.userReducer.userData?.bankAccountInfo)
  const isSaving = useAppSelector(state => state.userReducer.isLoadingSaveBankAccount)
  const state = useAccount(saved)
  const form = useForm<AccountField>({}, state.account)

  async function save() {
    const { accountName, ...account } = state.trimmed
    const result = await dispatch(requestSaveBankAccount({ ...account, accountName: accountName.toUpperCase() }))
    if (result.status === 'failed') {
      return DropdownHolder.alert('error', t('addUserBank.message.failed', { message: result.reason }))
    }
    DropdownHolder.alert('success', t('addUserBank.message.success'))
    return NavigationService.isInFront(route.key) && onClose?.()
  }

  function submit() {
    dismissKeyboard()
    const { bank, accountNumber, accountName } = state.trimmed
    const isValid = form.check({
      accountNumber: !accountNumber
        ? t('addUserBank.accNo.error')
        : !/^\d+$/.test(accountNumber) && t('addUserBank.accNo.errorNumber'),
      accountName: !accountName && t('addUserBank.name.error'),
      bank: !bank && t('addUserBank.bank.error'),
    })
    if (!isValid) return undefined
    if (!isUpdate) return save()
    return askUser({
      title: t('common.confirmation'),
      message: `${t('addUserBank.message.alert1')}\n\n${t('addUserBank.message.alert2')}`,
      buttons: [{ text: t('common.No') }, { text: t('common.Yes'), onPress: save }],
    })
  }

  return (
    <RumoraScreen
      header={
        <RumoraHeader title={title ?? t('addUserBank.title')} renderLeftItem={() => <RumoraNavigationButton />} />
      }
      isBusy={state.isChecking || isSaving}
    >
      <FormFrame handle={form.frame} style={styles.form}>
        <BankAccountFields
          state={state}
          form={form}
          labels={{
            bank: t('addUserBank.bank.label'),
            accountNumber: t('addUserBank.accNo.label'),
            accountName: t('addUserBank.name.label'),
          }}
        />
        <RumoraButton caption={t('addUserBank.submit')} onPress={submit} accessibilityLabel="submit-account-button" />
      </FormFrame>
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({ form: { gap: Layout.baseMargin } })
