import { StyleSheet, View } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { formatPrice } from '@/core/money'
import { useCurrency } from '@/core/state/currency'
import { useTexts } from '@/core/texts/i18n'

import { PriceType } from '../shared/PriceType'

interface SaleBarProps {
  /** In rupiah; undefined until it is known. */
  price?: number
  isFixedPrice: boolean
  isSold: boolean
  isLoading: boolean
  onMortgage: () => void
  onRequestShowing: () => void
}

/** A bar with the price, and buttons for a mortgage or a viewing. For a sold home, it only says "Sold". */
export function SaleBar({ price, isFixedPrice, isSold, isLoading, onMortgage, onRequestShowing }: SaleBarProps) {
  const t = useTexts()
  const currency = useCurrency()
  if (isSold)
    return (
      <BottomBar>
        <RumoraText size={18} bold>
          {t('buySell.sold')}
        </RumoraText>
      </BottomBar>
    )
  return (
    <BottomBar>
      <View style={styles.price}>
        {price !== undefined && (
          <>
            <PriceType isFixed={isFixedPrice} />
            <RumoraText size={18} bold numberOfLines={1}>
              {formatPrice(price, currency)}
            </RumoraText>
          </>
        )}
      </View>
      <View style={styles.buttons}>
        <RumoraButton
          type="bordered"
          icon="calculator"
          caption={t('buySell.kprSimulation')}
          disabled={isLoading}
          onPress={onMortgage}
          style={styles.mortgage}
          accessibilityLabel="kpr-button"
        />
        <RumoraButton
          caption={t('buySell.reqShowing')}
          disabled={isLoading}
          onPress={onRequestShowing}
          style={styles.showing}
          accessibilityLabel="request-showing-button"
        />
      </View>
    </BottomBar>
  )
}

const styles = StyleSheet.create({
  price: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 25 },
  buttons: { flexDirection: 'row', gap: Layout.smallMargin },
  // Leaves enough space for both captions on a small phone.
  mortgage: { flex: 1, minWidth: 95, paddingHorizontal: Layout.smallMargin },
  showing: { flex: 3, paddingHorizontal: Layout.smallMargin },
})
