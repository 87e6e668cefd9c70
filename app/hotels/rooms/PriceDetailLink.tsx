import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Layout } from '@/components/looks/StyleConstants'
import { PriceLines } from '@/components/PriceLines'
import { useTexts } from '@/core/texts/i18n'

import { PromotionTag } from './PromotionTag'
import { UniversalModalWithCTA } from './UniversalModalWithCTA'
import type { RoomView } from './viewRoom'

/** A link that opens the price details for the whole stay. */
export function PriceDetailLink({ room, onReserve }: { room: RoomView; onReserve: () => void }) {
  const t = useTexts()
  const nights = t('expedia.room.nights', { count: room.numberOfNights })
  return (
    <UniversalModalWithCTA
      text={t('expedia.room.priceDetail')}
      icon="chevron-forward"
      bold
      accessibilityLabel="price-detail"
    >
      {close => (
        <View style={styles.content}>
          <PriceLines
            lines={[
              {
                label: t('expedia.room.oneUnitFor', { nights }),
                amount: room.totalBeforeTax,
                note: t('expedia.room.avgPerNight', { avgPrice: room.averagePerNight }),
              },
            ]}
          />
          <PromotionTag text={room.promotion} />
          <PriceLines
            lines={[{ label: t('expedia.room.taxes'), amount: room.taxes }]}
            total={{ label: t('expedia.room.total'), amount: room.total }}
          />
          <RumoraButton
            caption={t('expedia.room.reserve')}
            noFormatting
            onPress={() => {
              close()
              onReserve()
            }}
            accessibilityLabel="reserve-in-price-button"
          />
        </View>
      )}
    </UniversalModalWithCTA>
  )
}

const styles = StyleSheet.create({ content: { gap: Layout.smallMargin, paddingVertical: Layout.smallMargin } })
