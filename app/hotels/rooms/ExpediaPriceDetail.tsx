import { ScrollView, StyleSheet } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'
import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { formatExactPrice } from '@/core/money'
import { useCurrency } from '@/core/state/currency'
import { useTexts } from '@/core/texts/i18n'
import { StayPrice } from '@/stays/shared/hotel/StayPrice'
import { StaySummary } from '@/stays/shared/hotel/StaySummary'

/** A sheet with the dates and the price of a booked stay in a partner hotel. */
export default function ExpediaPriceDetail({ data }: ContentProps<'ExpediaPriceDetail'>) {
  const t = useTexts()
  const currency = useCurrency()
  const { flagAPI: details, total, numberOfNights } = data
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <RumoraText size={18} bold>
        {data.accommodationName}
      </RumoraText>
      {data.searchTerm !== '' && <RumoraText>{data.searchTerm}</RumoraText>}
      <StaySummary {...data} details={details} />
      <StayPrice
        title={t('expedia.priceDetail')}
        details={details}
        numberOfNights={numberOfNights}
        taxes={total - (details.expediaPriceExcludeTax ?? 0)}
        total={formatExactPrice(total, currency)}
        hasSchedule
      />
    </ScrollView>
  )
}

const styles = StyleSheet.create({ content: { padding: Layout.baseMargin } })
