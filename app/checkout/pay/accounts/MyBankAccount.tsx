import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { removeSavedBankAccount } from '@/account/actions'
import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon, type IconName } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { requestIrisBanks } from '../../referenceActions'
import { askToRemove } from '../askToRemove'
import { NothingSaved } from '../NothingSaved'
import { useIrisBanks } from './RumoraIrisBankPicker'

/** Shows the saved bank account for refunds. */
export default function MyBankAccount() {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const banks = useIrisBanks()
  const account = useAppSelector(state => state.userReducer.userData?.bankAccountInfo)
  const isRemoving = useAppSelector(state => state.userReducer.isLoadingRemoveBankAccount)
  useEffect(() => void dispatch(requestIrisBanks()), [dispatch])

  async function remove() {
    const result = await dispatch(removeSavedBankAccount())
    if (result.status === 'success') DropdownHolder.alert('success', t('addUserBank.message.successRemove'))
    else DropdownHolder.alert('error', t('addUserBank.message.failedRemove', { message: result.reason }))
  }

  const onClose = () => void NavigationService.goBack()
  const edit = () =>
    NavigationService.navigate('myPayments', {
      screen: 'addBankAccount',
      params: { title: t('userBank.edit'), isUpdate: true, onClose },
    })
  const add = () =>
    NavigationService.navigate('myPayments', {
      screen: 'addBankAccount',
      params: { title: t('addUserBank.title'), onClose },
    })

  return (
    <RumoraScreen
      header={<RumoraHeader title={t('userBank.title')} renderLeftItem={() => <RumoraNavigationButton />} />}
      isBusy={isRemoving}
    >
      {account?.accountNumber ? (
        <View style={styles.account}>
          <View style={styles.facts}>
            <RumoraText size={16}>{account.accountName}</RumoraText>
            <RumoraText size={16} bold>
              {account.accountNumber}
            </RumoraText>
            <RumoraText size={16} bold>
              {banks.find(({ code }) => code === account.bank)?.name}
            </RumoraText>
          </View>
          <IconButton icon="create-outline" label={t('userBank.editButton')} testLabel="edit-account" onPress={edit} />
          <IconButton
            icon="trash-outline"
            label={t('userBank.removeButton')}
            testLabel="remove-account"
            onPress={() => askToRemove(t('addUserBank.message.alert3'), remove)}
          />
        </View>
      ) : (
        <NothingSaved icon="wallet-outline" message={t('userBank.notyet')} caption={t('userBank.add')} onAdd={add} />
      )}
    </RumoraScreen>
  )
}

interface IconButtonProps {
  icon: IconName
  label: string
  testLabel: string
  onPress: () => unknown
}

const IconButton = ({ icon, label, testLabel, onPress }: IconButtonProps) => (
  <RumoraPressable {...generateTestLabel(testLabel)} aria-label={label} onPress={onPress} style={styles.button}>
    <Icon name={icon} size={Layout.smallIconSize} color={Colors.dimgray} />
  </RumoraPressable>
)

const styles = StyleSheet.create({
  account: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: Layout.baseMargin,
    padding: Layout.smallMargin,
    paddingLeft: Layout.baseMargin,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.lightGray,
  },
  facts: { flex: 1 },
  button: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
})
