import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { PriceLines, type PriceLine } from '@/components/PriceLines'
import { RumoraText } from '@/components/RumoraText'
import { formatExactPrice } from '@/core/money'
import { useCurrency } from '@/core/state/currency'
import { useTexts } from '@/core/texts/i18n'

import { Badge, explain } from './explain'
import type { NetworkDetails } from './types'

interface StayPriceProps {
  title: string
  details: NetworkDetails
  numberOfNights: number
  /** Taxes and fees, in rupiah. */
  taxes: number
  /** Price lines between the taxes and the total. */
  more?: PriceLine[]
  /** The formatted total, such as "IDR 500,000". */
  total: string
  /** A note below the payment schedule. */
  note?: string
  /** Shows the payment schedule even if nothing has to be paid at the hotel. */
  hasSchedule?: boolean
}

/** The price of a stay in a partner hotel, with the amounts to pay now and at the hotel. */
export function StayPrice({ title, details, numberOfNights, taxes, more = [], total, ...schedule }: StayPriceProps) {
  const t = useTexts()
  const currency = useCurrency()
  const priceOf = (amount: number) => formatExactPrice(amount, currency)
  const { expediaPriceExcludeTax = 0, expediaPropertyFee = 0, promotions } = details

  return (
    <View>
      <View style={styles.heading}>
        <RumoraText role="heading" size={16} bold>
          {title}
        </RumoraText>
        <Badge text={t('expedia.nonRefundable')} color={Colors.rumoraOrange} onPress={() => explain('nonRefundInfo')} />
      </View>
      <PriceLines
        lines={[{ label: t('common.Nights', { count: numberOfNights }), amount: priceOf(expediaPriceExcludeTax) }]}
      />
      {promotions && <Badge text={promotions} color={PALE_GREEN} onPress={() => explain('promoInfo')} />}
      <PriceLines
        lines={[
          { label: t('expedia.taxesAndFees'), amount: priceOf(taxes), onInfo: () => explain('taxInfo') },
          ...more,
        ]}
        total={{ label: t('expedia.room.total'), amount: total, note: t('expedia.includeTaxesAndFees') }}
      />
      {(schedule.hasSchedule || expediaPropertyFee > 0) && (
        <View style={styles.schedule}>
          <RumoraText bold>{t('unitDetailPage.paymentSchedule')}</RumoraText>
          <PriceLines
            lines={[
              { label: t('expedia.dueAtNow'), amount: total },
              { label: t('expedia.dueAtProperty'), amount: priceOf(expediaPropertyFee) },
            ]}
          />
          {schedule.note && (
            <RumoraText size={12} style={styles.note}>
              {schedule.note}
            </RumoraText>
          )}
        </View>
      )}
    </View>
  )
}

const PALE_GREEN = '#CDE9CF'

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  schedule: {
    marginVertical: Layout.baseMargin,
    padding: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.lightergray,
  },
  note: { color: Colors.dimgray },
})
