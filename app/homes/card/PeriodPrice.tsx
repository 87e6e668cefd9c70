import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import { Colors } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import type { StayDurationType } from '@/core/constants'
import { formatPrice } from '@/core/money'
import { useCurrency } from '@/core/state/currency'
import { useTexts } from '@/core/texts/i18n'

/** The translation keys for the period of a price, by type of stay. */
export const pricePeriods = { daily: 'common.night', monthly: 'common.month', yearly: 'common.year' } as const

interface PeriodPriceProps extends Pick<ComponentProps<typeof RumoraText>, 'size' | 'style'> {
  /** In rupiah. */
  amount: number
  type: StayDurationType
  periodSize?: ComponentProps<typeof RumoraText>['size']
}

/** Shows a price with its period: "IDR 350,000 / night". */
export function PeriodPrice({ amount, type, periodSize = 12, ...look }: PeriodPriceProps) {
  const t = useTexts()
  const currency = useCurrency()
  return (
    <RumoraText bold numberOfLines={1} {...look}>
      {`${formatPrice(amount, currency)} `}
      <RumoraText size={periodSize} style={styles.period}>{`/ ${t(pricePeriods[type])}`}</RumoraText>
    </RumoraText>
  )
}

const styles = StyleSheet.create({ period: { color: Colors.black } })
