import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { FoldingSection } from '@/components/FoldingSection'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { textColors } from '@/components/looks/textColors'
import { PriceLines } from '@/components/PriceLines'
import { RumoraText } from '@/components/RumoraText'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { formatDay, type Day } from '@/core/time/day'

interface ShownInstallment {
  dueDate?: Day
  convertedAmount: string
  convertedAmountWithFee?: string
  /** "PENDING" or "PAID", in upper or lower case. */
  status?: string
  genId?: string
}

interface ShownPlan {
  installments: ShownInstallment[]
  convertedPrice: string
}

interface PaymentSimulationProps {
  installmentData: ShownPlan
  /** Opens the section from the start, and adds a note that discounts and other fees are not included. */
  isShow?: boolean
  /** Shows the status of each payment, and a button to pay the next one. */
  showDetail?: boolean
  handlePaymentInstallment?: (genId: string) => void
}

/** Milliseconds until the section opens for a new plan. */
const OPENING_DELAY = 100

/** The payments of a plan with their due dates. The section opens by itself when the plan changes. */
export function PaymentSimulation({
  installmentData,
  isShow = false,
  showDetail = false,
  handlePaymentInstallment,
}: PaymentSimulationProps) {
  const t = useTexts()
  const plan = installmentData.installments.map(({ dueDate = '', ...part }) => dueDate + amountOf(part)).join()
  const [shown, setShown] = useState({ plan, isOpen: isShow })
  if (shown.plan !== plan) setShown({ plan, isOpen: false })

  useEffect(() => {
    const timer = setTimeout(() => setShown({ plan, isOpen: true }), OPENING_DELAY)
    return () => clearTimeout(timer)
  }, [plan])

  return (
    <FoldingSection
      title={t('unitDetailPage.paymentSchedule')}
      isOpen={shown.isOpen}
      onPress={() => setShown({ plan, isOpen: !shown.isOpen })}
      accessibilityLabel="payment-schedule"
    >
      {showDetail ? (
        <PaidParts plan={installmentData} onPay={handlePaymentInstallment} />
      ) : (
        <DueParts plan={installmentData} hasNote={isShow} />
      )}
    </FoldingSection>
  )
}

const amountOf = ({ convertedAmount, convertedAmountWithFee }: Omit<ShownInstallment, 'dueDate'>) =>
  convertedAmountWithFee || convertedAmount

function DueParts({ plan, hasNote }: { plan: ShownPlan; hasNote: boolean }) {
  const t = useTexts()
  const locale = useLocale()
  return (
    <>
      <PriceLines
        lines={plan.installments.map(part => ({
          label: formatDay(part.dueDate ?? '', locale),
          amount: amountOf(part),
        }))}
        total={{ label: t('checkout.total'), amount: plan.convertedPrice }}
      />
      {hasNote && (
        <RumoraText size={12} style={styles.note}>
          {`*${t('unitDetailPage.simulationInfo')}`}
        </RumoraText>
      )}
    </>
  )
}

function PaidParts({ plan, onPay }: { plan: ShownPlan; onPay?: (genId: string) => void }) {
  const t = useTexts()
  const next = plan.installments.find(({ status }) => status?.toUpperCase() === 'PENDING')
  return (
    <>
      <View style={styles.table}>
        {plan.installments.map((part, index) => (
          <View key={index} style={[styles.row, index % 2 === 1 && styles.odd]}>
            <RumoraText>{amountOf(part)}</RumoraText>
            <PartStatus part={part} onPay={part === next ? onPay : undefined} />
          </View>
        ))}
      </View>
      <PriceLines total={{ label: t('myBookings.totalInstallment'), amount: plan.convertedPrice }} />
    </>
  )
}

function PartStatus({ part, onPay }: { part: ShownInstallment; onPay?: (genId: string) => void }) {
  const t = useTexts()
  const locale = useLocale()
  const { status = '', dueDate = '', genId } = part
  if (status.toUpperCase() === 'PAID')
    return (
      <RumoraText bold style={styles.paid}>
        {t('myBookings.PAID')}
      </RumoraText>
    )
  if (status !== '' && status.toUpperCase() !== 'PENDING') return null
  return (
    <View style={styles.due}>
      <RumoraText bold>{formatDay(dueDate, locale)}</RumoraText>
      {onPay && genId && (
        <RumoraButton
          caption={t('checkout.pay')}
          noFormatting
          onPress={() => onPay(genId)}
          style={styles.pay}
          accessibilityLabel="pay-installment-button"
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  note: { marginTop: Layout.tinyMargin, fontStyle: 'italic', color: Colors.rumoraDarkred },
  table: {
    marginBottom: Layout.tinyMargin,
    borderWidth: 1,
    borderRadius: Layout.baseRadius,
    borderColor: Colors.lightGray,
    overflow: 'hidden',
  },
  // On a small phone the due date and the button wrap below the amount.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: Layout.controlHeight,
    paddingHorizontal: Layout.smallMargin,
    backgroundColor: Colors.white,
  },
  odd: { backgroundColor: '#EFEFEF' },
  paid: { color: textColors.green },
  due: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  pay: { width: 70 },
})
