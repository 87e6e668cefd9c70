import { selectCurrency } from '@/core/state/actions'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { getCurrencies, getSelectedCurrency } from '@/core/state/selectors'
import { useTexts } from '@/core/texts/i18n'

import { ChoiceScreen } from './ChoiceScreen'

export default function ChangeCurrencyScreen() {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const currencies = useAppSelector(state => getCurrencies(state.persistedReducer))
  const { id: chosen } = useAppSelector(state => getSelectedCurrency(state.appReducer))
  return (
    <ChoiceScreen
      title={t('account.currency')}
      choices={currencies.map(({ id, name, symbol }) => ({ id, name, sign: symbol }))}
      chosen={chosen}
      onChoose={id => dispatch(selectCurrency(id))}
    />
  )
}
