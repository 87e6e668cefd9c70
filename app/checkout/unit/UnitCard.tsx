/*
 * Shows one unit of a home as a pressable card: name, confirmation badge, price, facts and a
 * coloured foot. `UnitCard` decides between the price and a line that says the unit is not
 * available, and `ListedPrice` handles the wording for the stay type and the special rates. The
 * whole card is a single press target, so the foot only looks like a button.
 */
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { textColors } from '@/components/looks/textColors'
import { RumoraText } from '@/components/RumoraText'
import type { StayDurationType } from '@/core/constants'
import { useTexts } from '@/core/texts/i18n'
import { Fact, Facts } from '@/homes/card/Facts'
import { roomSize } from '@/homes/roomSize'
import bathIcon from '@/images/icon/bath.svg'
import instantBadge from '@/images/instant-book-orange.svg'
import waitingBadge from '@/images/waiting-book-orange.svg'
import { Picture } from '@/platform/picture'
import type { PricedRoom } from '@/property/types'

interface UnitCardProps {
  room: PricedRoom
  /**
   * Selects the wording under the price only. The price itself comes ready from `room`, so the two
   * must belong to the same kind of stay.
   */
  stay: StayDurationType
  /**
   * Also called for a unit that is not available, because the card is not disabled in that case.
   */
  onPress: () => void
}

/** A unit in the list of a home's units. */
export function UnitCard({ room, stay, onPress }: UnitCardProps) {
  const t = useTexts()
  // `isNotAvailable` is more than a flag: its value is also the end of a text key. A value of
  // 'monthly', for instance, would look up 'common.monthly' and put that word into the message.
  // The default for the bathrooms covers a missing count, which then counts as none.
  const { roomName, type, manualOffer, isNotAvailable, totalBed, numberOfBathroom = 0 } = room
  // A unit without a size goes in as an empty string. If the result is empty, `Fact` gets it
  // unchanged and no size label is built around a missing number. Beds and bathrooms follow the
  // same idea: a count of 0 gives an empty text instead of "0 beds".
  const size = roomSize(room.size ?? '')
  return (
    <RumoraPressable pressedOpacity={0.9} style={styles.card} onPress={onPress} {...generateTestLabel('unit-card')}>
      <View style={styles.content}>
        <View style={styles.row}>
          <RumoraText size={16} bold numberOfLines={2} style={styles.name}>
            {roomName}
          </RumoraText>
          <Picture
            source={manualOffer ? waitingBadge : instantBadge}
            alt={t(manualOffer ? 'paymentPage.manualConf' : 'paymentPage.instantConf')}
            style={styles.badge}
          />
        </View>
        {type !== '' && <RumoraText style={styles.quiet}>{type}</RumoraText>}
        {isNotAvailable ? (
          <RumoraText bold style={styles.unavailable}>
            {t('unitDetailPage.notAvailFor', { period: t(`common.${isNotAvailable}`) })}
          </RumoraText>
        ) : (
          <ListedPrice room={room} stay={stay} />
        )}
        <View style={styles.facts}>
          <Facts>
            <Fact icon="home-outline" text={size && t('homeCard.size', { size })} />
            <Fact icon="bed-outline" text={totalBed > 0 ? t('common.beds', { count: totalBed }) : ''} />
            <Fact
              icon={bathIcon}
              text={numberOfBathroom > 0 ? t('common.bathrooms', { count: numberOfBathroom }) : ''}
            />
          </Facts>
        </View>
      </View>
      <View style={styles.foot}>
        <RumoraText bold style={styles.seeDetails}>
          {t('common.seeDetails').toLowerCase()}
        </RumoraText>
      </View>
    </RumoraPressable>
  )
}

/**
 * Yearly stays get a fixed sentence without capacities. Other stays get a sentence with the period
 * and two capacities: a daily stay with a `roomCapacity` of 2 and a `maxCapacity` of 4 combines
 * the word for night with the texts for 2 and 4 persons. Any type other than yearly and monthly
 * falls back to the night.
 */
function ListedPrice({ room, stay }: Pick<UnitCardProps, 'room' | 'stay'>) {
  const t = useTexts()
  // The price is printed as it arrives, with no formatting or conversion here. A missing promotion
  // list counts as an empty one.
  const { convertedDirectBookPrice, checkinPromotions = [], roomCapacity, maxCapacity } = room
  // A single promotion is enough to change the colour of the price and add the tag. The amount on
  // the card is not recalculated from the promotions.
  const hasSpecialRates = checkinPromotions.length > 0
  const persons = (count: number) => t('common.persons', { count })
  return (
    <View>
      <View style={[styles.row, styles.priceRow]}>
        <RumoraText size={28} bold numberOfLines={1} style={hasSpecialRates ? styles.specialPrice : styles.price}>
          {convertedDirectBookPrice}
        </RumoraText>
        {hasSpecialRates && (
          <View style={styles.tag}>
            <RumoraText size={12} bold numberOfLines={1}>
              {t('propPage.specialRates')}
            </RumoraText>
          </View>
        )}
      </View>
      <RumoraText size={12} style={styles.quiet}>
        {stay === 'yearly'
          ? t('unitDetailPage.pricePerYear')
          : t('unitDetailPage.unitDetail', {
              roomCap: persons(roomCapacity),
              period: t(stay === 'monthly' ? 'common.month' : 'common.night'),
              maxCap: persons(maxCapacity),
            })}
      </RumoraText>
    </View>
  )
}

/**
 * The card does not clip its children, so the foot repeats the card's radius on its two lower
 * corners. If only one of them changed, the coloured corners of the foot would no longer match the
 * card.
 */
const styles = StyleSheet.create({
  card: { borderRadius: Layout.mediumRadius, backgroundColor: Colors.white, boxShadow: shadows.raised },
  content: { gap: Layout.tinyMargin, padding: Layout.baseMargin, paddingTop: Layout.smallMargin },
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  name: { flex: 1 },
  badge: { width: 30, height: 30 },
  quiet: { color: Colors.dimgray },
  unavailable: { marginVertical: Layout.tinyMargin, color: Colors.rumoraDarkred },
  priceRow: { flexWrap: 'wrap' },
  price: { color: Colors.rumoraDarkred },
  specialPrice: { color: textColors.orange },
  tag: {
    height: 20,
    justifyContent: 'center',
    paddingHorizontal: Layout.smallMargin,
    borderRadius: 10,
    backgroundColor: Colors.rumoraOrange,
  },
  facts: { marginTop: Layout.tinyMargin },
  foot: {
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: Layout.mediumRadius,
    borderBottomRightRadius: Layout.mediumRadius,
    backgroundColor: Colors.rumoraRed,
  },
  seeDetails: { color: Colors.white },
})
