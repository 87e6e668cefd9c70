import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraTextInput } from '@/components/fields/RumoraTextInput'
import type { useForm } from '@/components/fields/useForm'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { useTexts } from '@/core/texts/i18n'

import { RumoraIrisBankPicker } from './RumoraIrisBankPicker'
import type { AccountState } from './useAccount'

export type AccountField = 'bank' | 'accountNumber' | 'accountName'

interface BankAccountFieldsProps {
  state: AccountState
  form: Pick<ReturnType<typeof useForm<AccountField>>, 'field' | 'errors'>
  labels: Record<AccountField, string>
}

/** The fields for a bank account, with a button that looks up the name of its holder. */
export function BankAccountFields({ state, form, labels }: BankAccountFieldsProps) {
  const t = useTexts()
  const { account, canTypeName, isChecking, check, changeBank, changeNumber, changeName } = state
  return (
    <>
      <RumoraIrisBankPicker
        bank={account.bank}
        label={labels.bank}
        errorMessage={form.errors.bank}
        onChange={changeBank}
      />
      <View style={styles.row}>
        <RumoraTextInput
          label={labels.accountNumber}
          value={account.accountNumber}
          keyboardType="number-pad"
          maxLength={20}
          accessibilityLabel="account-number-input"
          {...form.field('accountNumber', changeNumber)}
        />
        <RumoraButton
          type="bordered"
          caption={t('common.check')}
          onPress={check}
          disabled={isChecking}
          style={styles.check}
          textStyle={styles.caption}
          accessibilityLabel="check-account-button"
        />
      </View>
      <RumoraTextInput
        label={labels.accountName}
        value={account.accountName}
        maxLength={50}
        autoCapitalize="none"
        editable={canTypeName}
        accessibilityLabel="account-name-input"
        {...form.field('accountName', changeName)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.baseMargin },
  check: { borderColor: Colors.gray },
  caption: { color: Colors.black },
})
