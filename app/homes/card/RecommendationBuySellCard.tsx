import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { formatPrice } from '@/core/money'
import { useCurrency } from '@/core/state/currency'
import { useTexts } from '@/core/texts/i18n'
import { inTitleCase } from '@/core/titleCase'

import type { SaleRecord } from '../types'
import { CarouselCard } from './CarouselCard'
import { KindChips } from './KindChips'
import { PhotoPill } from './PhotoPill'
import { PhotoVeil } from './PhotoVeil'

interface RecommendationBuySellCardProps {
  accommodation: SaleRecord
  handleItemPressed: (accommodation: SaleRecord) => void
  /** The URL of the home's page, for links in browsers. */
  url?: string
  accessibilityLabel: string
}

/** The card of a home for sale in a horizontal row. */
export function RecommendationBuySellCard(props: RecommendationBuySellCardProps) {
  const { accommodation, handleItemPressed, url, accessibilityLabel } = props
  const t = useTexts()
  const currency = useCurrency()
  const { name, area, profilePicture, propertyType, furnished = '', displayPrice = 0, fixedPrice } = accommodation
  return (
    <CarouselCard
      name={name}
      photo={profilePicture?.c_url}
      width={SALE_CARD_WIDTH}
      photoHeight={Math.ceil(SALE_CARD_WIDTH * 0.7)}
      onPress={() => handleItemPressed(accommodation)}
      url={url}
      accessibilityLabel={accessibilityLabel}
      photoOverlay={
        <>
          <PhotoVeil />
          <PhotoPill isSmall text={area?.name} style={styles.area} />
        </>
      }
    >
      <KindChips propertyType={propertyType} furnishing={inTitleCase(furnished)} />
      <View style={styles.price}>
        <RumoraText bold numberOfLines={1} style={styles.amount}>
          {displayPrice > 0 ? formatPrice(displayPrice, currency) : t('buySell.sold')}
        </RumoraText>
        {displayPrice > 0 && (
          <RumoraText size={12} style={[styles.pill, fixedPrice && styles.fixed]}>
            {t(fixedPrice ? 'explore.fixedPrice' : 'explore.negotiablePrice')}
          </RumoraText>
        )}
      </View>
    </CarouselCard>
  )
}

/** Wide enough for a price in billions on the smallest phones. */
const SALE_CARD_WIDTH = Math.max(245, Math.round(Layout.screenWidth * 0.65))

export const SALE_CARD_HEIGHT = Math.ceil(SALE_CARD_WIDTH * 0.7) + 130

const styles = StyleSheet.create({
  area: { position: 'absolute', bottom: Layout.smallMargin, left: Layout.smallMargin },
  price: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 25 },
  amount: { flexShrink: 1, color: Colors.rumoraDarkgray },
  pill: {
    flexShrink: 0,
    paddingHorizontal: Layout.smallMargin,
    borderRadius: Layout.largeRadius,
    backgroundColor: '#FFE2B7',
    lineHeight: 25,
  },
  fixed: { backgroundColor: '#EFEFEF' },
})
