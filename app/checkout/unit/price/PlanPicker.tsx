import { RumoraTextboxPicker } from '@/components/fields/RumoraTextboxPicker'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import type { InstallmentType } from '@/property/types'

interface PlanPickerProps {
  plans: InstallmentType[]
  /** -1 while none is chosen. */
  selectedInstallmentType: number
  /** The word for "instalment" in the field. */
  word: string
  /** The time between two payments of a plan: "3 months". */
  periodOf: (plan: InstallmentType) => string
  handleSelectInstallmentType: (index: number) => void
}

/** Chooses the payment plan of a long stay. */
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
