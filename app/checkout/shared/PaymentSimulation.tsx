import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { FoldingSection } from '@/components/FoldingSection'
import { PriceLines } from '@/components/PriceLines'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { formatDay, type Day } from '@/core/day'
import { useLocale, useTexts } from '@/core/texts/i18n'

interface ShownPlan {
  installments: { dueDate: Day; convertedAmount: string; convertedAmountWithFee?: string }[]
  convertedPrice: string
}

/** When how much of a plan is due. */
export function PaymentSimulation({ installmentData }: { installmentData: ShownPlan }) {
  const t = useTexts()
  const locale = useLocale()
  const [isOpen, setIsOpen] = useState(true)
  return (
    <FoldingSection
      title={t('unitDetailPage.paymentSchedule')}
      isOpen={isOpen}
      onPress={() => setIsOpen(!isOpen)}
      accessibilityLabel="payment-schedule"
    >
      <PriceLines
        lines={installmentData.installments.map(({ dueDate, convertedAmount, convertedAmountWithFee }) => ({
          label: formatDay(dueDate, locale),
          amount: convertedAmountWithFee || convertedAmount,
        }))}
        total={{ label: t('unitDetailPage.total'), amount: installmentData.convertedPrice }}
      />
      <RumoraText size={12} style={styles.note}>
        {`*${t('unitDetailPage.simulationInfo')}`}
      </RumoraText>
    </FoldingSection>
  )
}

const styles = StyleSheet.create({
  note: { marginTop: Layout.tinyMargin, color: Colors.dimgray },
})
