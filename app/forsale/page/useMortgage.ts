import { useState } from 'react'

import { Money } from '@/core/money'
import { useCurrency } from '@/core/state/currency'
import { useTexts } from '@/core/texts/i18n'
import { dismissKeyboard } from '@/platform/keyboard'

import type { KPRBank } from '../types'
import { downPaymentBounds, monthlyInstallment } from './mortgage'

interface MortgageResult {
  installment: number
  loan: number
}

/**
 * The state of the mortgage form. It starts with the first bank, its lowest down payment and its first interest rate.
 */
export function useMortgage(price: number, banks: KPRBank[]) {
  const t = useTexts()
  const { symbol } = useCurrency()
  const [first] = banks
  const [choice, setChoice] = useState({
    bank: first,
    interest: first?.interestRates[0],
    years: 1,
    downPayment: first ? Money.format(downPaymentBounds(price, first).least, symbol, 0) : '',
  })
  const [outcome, setOutcome] = useState<MortgageResult>()
  const [problem, setProblem] = useState('')
  const loan = price - Money.unformat(choice.downPayment)

  /** Changes the form and clears the previous result. */
  function change(changes: Partial<typeof choice>) {
    setChoice(before => ({ ...before, ...changes }))
    setOutcome(undefined)
    setProblem('')
  }

  function calculate() {
    const { bank, interest, years } = choice
    if (!bank || !interest) return undefined
    dismissKeyboard()
    const { least, most } = downPaymentBounds(price, bank)
    const paid = price - loan
    const amount = Money.format(paid > most ? most : least, symbol, 0)
    if (paid > most) setProblem(t('buySell.kpr.most', { amount }))
    else if (paid < least) setProblem(t('buySell.kpr.least', { amount }))
    else {
      setProblem('')
      setOutcome({ loan, installment: monthlyInstallment(loan, interest.value ?? 0, years) })
      return { ...choice, loan }
    }
    return undefined
  }

  return { ...choice, change, loan, problem, outcome, calculate, symbol }
}
