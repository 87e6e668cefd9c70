import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { GreyBlock } from '@/components/GreyBlock'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { pricePeriods } from '@/homes/card/PeriodPrice'
import type { ListingProperty } from '@/homes/types'

import type { useRoomOffer } from './useRoomOffer'

interface RoomPriceProps {
  offer: ReturnType<typeof useRoomOffer>
  item?: Partial<ListingProperty>
}

/**
 * Shows the price of the first room for the searched type of stay. Until the room and its coupon have loaded, it shows
 * the price from the card that opened the page.
 */
export function RoomPrice({ offer, item }: RoomPriceProps) {
  const t = useTexts()
  const stay = useAppSelector(state => state.searchReducer.search.stayDurationType)
  const isCouponAwaited = useAppSelector(state => state.accommodationReducer.isCouponAwaited)
  const [isSettled, setIsSettled] = useState(false)
  if (offer && !isCouponAwaited && !isSettled) setIsSettled(true)
  if (offer?.kind === 'unpriced') return <RumoraText style={styles.unpriced}>{offer.note}</RumoraText>

  const { convertedFinalPrice, convertedDirectBookPrice } = item?.price ?? {}
  const shown = convertedFinalPrice || convertedDirectBookPrice
  const price = isSettled && offer ? offer.price : shown || offer?.price
  return (
    <>
      <View style={styles.row}>
        <View style={styles.left}>
          <RumoraText size={12} style={styles.quiet}>
            {t('propPage.startsFrom', { period: t(pricePeriods[stay]) })}
          </RumoraText>
          {offer?.note ? <RumoraText numberOfLines={1}>{offer.note}</RumoraText> : null}
        </View>
        <View style={styles.right}>
          {offer?.campaign && (
            <View style={styles.campaign}>
              <Icon name="flash" size={15} color={Colors.orange} />
              <RumoraText size={12} bold numberOfLines={1} style={styles.campaignName}>
                {offer.campaign}
              </RumoraText>
            </View>
          )}
          {price ? (
            <RumoraText size={18} bold numberOfLines={1} testID="room-price">
              {price}
            </RumoraText>
          ) : (
            <GreyBlock style={styles.waiting} />
          )}
        </View>
      </View>
      {offer?.warning && (
        <RumoraText size={12} style={styles.warning}>
          {offer.warning}
        </RumoraText>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  unpriced: { minHeight: 40, textAlignVertical: 'center' },
  // Leaves space for the name of a campaign, so that the layout does not jump when one appears.
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: Layout.smallMargin, height: 40 },
  left: { flex: 1 },
  right: { alignItems: 'flex-end' },
  quiet: { color: Colors.dimgray },
  campaign: { flexDirection: 'row', alignItems: 'center', gap: Layout.tinyMargin },
  campaignName: { color: Colors.rumoraDarkred },
  waiting: { width: 120, height: 25 },
  warning: { color: Colors.rumoraDarkred, textAlign: 'right' },
})
