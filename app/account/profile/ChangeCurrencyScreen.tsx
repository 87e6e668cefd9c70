import { selectCurrency } from '@/core/state/actions'
import { useCurrency } from '@/core/state/currency'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { getCurrencies } from '@/core/state/selectors'
import { useTexts } from '@/core/texts/i18n'

import { ChoiceScreen } from './ChoiceScreen'

export default function ChangeCurrencyScreen() {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const currencies = useAppSelector(state => getCurrencies(state.persistedReducer))
  const { id: chosen } = useCurrency()
  return (
    <ChoiceScreen
      title={t('account.currency')}
      choices={currencies.map(({ id, name, symbol }) => ({ id, name, code: symbol }))}
      chosen={chosen}
      onChoose={id => dispatch(selectCurrency(id))}
    />
  )
}
