import { PriceLines, type PriceLine } from '@/components/PriceLines'
import { useTexts } from '@/core/texts/i18n'
import type { InstallmentType } from '@/property/types'
import { PaymentSimulation } from '@/stays/shared/PaymentSimulation'

import { StayNotes } from '../../order/StayNotes'
import { ConfirmationNote } from '../ConfirmationNote'
import { AmountDue } from './AmountDue'
import { PlanPicker } from './PlanPicker'
import { PriceExtras, type PriceExtrasProps } from './PriceExtras'

/** The props that `MonthlyPriceDetail` and `YearlyPriceDetail` have in common. */
export interface PlannedPriceProps extends PriceExtrasProps {
  /** The index of the chosen plan, or -1 if none is chosen. */
  selectedInstallmentType: number
  handleSelectInstallmentType: (index: number) => void
}

interface PlanWords {
  stay: 'monthly' | 'yearly'
  plans: InstallmentType[]
  word: string
  periodOf: (plan: InstallmentType) => string
  lines: PriceLine[]
}

/** Lets the guest choose a payment plan, and then shows the price. */
export function PlannedPrice({ stay, plans, word, periodOf, lines, ...props }: PlannedPriceProps & PlanWords) {
  const t = useTexts()
  const { accommodationRoomDetail: room, selectedInstallmentType } = props
  const plan = plans[selectedInstallmentType]
  return (
    <>
      <PlanPicker {...props} plans={plans} word={word} periodOf={periodOf} />
      {plan && plan.times > 1 && <PaymentSimulation installmentData={plan} isShow />}
      <StayNotes room={room} stay={stay} />
      <ConfirmationNote room={room} />
      {plan && (
        <>
          <PriceLines lines={lines} />
          <PriceExtras {...props} />
          <AmountDue label={t('unitDetailPage.payNow')} amount={room.convertedFirstPayment} />
        </>
      )}
    </>
  )
}
