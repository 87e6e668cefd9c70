import { RumoraTextboxPicker } from '@/components/fields/RumoraTextboxPicker'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import type { InstallmentType } from '@/property/types'

interface PlanPickerProps {
  plans: InstallmentType[]
  /** The index of the chosen plan, or -1 if none is chosen. */
  selectedInstallmentType: number
  /** The text before the number of payments, such as "Installment". */
  word: string
  /** Returns the time between two payments, such as "3 months". */
  periodOf: (plan: InstallmentType) => string
  handleSelectInstallmentType: (index: number) => void
}

/** The field for choosing the payment plan of a monthly or yearly stay. */
export function PlanPicker(props: PlanPickerProps) {
  const { plans, selectedInstallmentType, word, periodOf, handleSelectInstallmentType } = props
  const t = useTexts()
  const plan = plans[selectedInstallmentType]
  const full = t('unitDetailPage.installment.full')
  const value = plan && (plan.times === 1 ? full : `${word} ${plan.times}x (${plan.convertedPrice})`)
  return (
    <RumoraTextboxPicker
      label={t('unitDetailPage.installment.label')}
      value={value}
      onPress={() =>
        NavigationService.navigate('rumoraSelectionModal', {
          title: 'unitDetailPage.installment.title',
          itemList: plans.map(choice => {
            const period = t('unitDetailPage.installment.every', { duration: periodOf(choice) })
            const parts = `${t('unitDetailPage.installment.Installment')} ${choice.times}x (${period})`
            return { text: choice.times === 1 ? full : parts, accessibilityLabel: `plan-${choice.times}` }
          }),
          selectedIndex: selectedInstallmentType,
          onSelect: handleSelectInstallmentType,
        })
      }
      accessibilityLabel="payment-plan"
    />
  )
}
