import { useEffect } from 'react'

import { AutocompleteHeader } from '@/components/fields/AutocompleteHeader'
import { useKeyword } from '@/components/fields/useKeyword'
import { ListRow } from '@/components/lists/ListRow'
import { RumoraList } from '@/components/lists/RumoraList'
import { RumoraScreen } from '@/components/RumoraScreen'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { dismissKeyboard } from '@/platform/keyboard'

import { requestIrisBanks } from '../../referenceActions'
import { useIrisBanks } from './RumoraIrisBankPicker'

/** Lets the guest search for a bank by its name. */
export default function IrisBankModal({ route }: ScreenProps<'irisBankModal'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { banks: given, onSelect } = route.params
  const stored = useIrisBanks()
  const { isLoadingIrisBanks: isLoading, irisBanksError } = useAppSelector(state => state.paymentReducer)
  const banks = given.length > 0 ? given : stored
  const { keyword, search, found } = useKeyword(banks.map(({ code, name }) => ({ id: code, name })))

  const isMissing = banks.length === 0
  useEffect(() => {
    if (isMissing) void dispatch(requestIrisBanks())
  }, [isMissing, dispatch])

  function choose(code: string) {
    dismissKeyboard()
    onSelect?.(code)
    NavigationService.goBack()
  }

  return (
    <RumoraScreen
      header={
        <AutocompleteHeader
          placeholder={t('bankTransfer.searchBank')}
          keyword={keyword}
          onChangeKeyword={search}
          onClearKeyword={() => search('')}
          onClose={() => NavigationService.goBack()}
        />
      }
    >
      <RumoraList
        data={found}
        isLoading={isMissing && isLoading}
        error={isMissing ? irisBanksError : null}
        onRetry={() => dispatch(requestIrisBanks())}
        renderRow={({ item }) => (
          <ListRow text={item.name} onPress={() => choose(item.id)} accessibilityLabel={`${item.id}-option`} />
        )}
      />
    </RumoraScreen>
  )
}
