import { StyleSheet, View } from 'react-native'

import { Divider } from '@/components/Divider'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { backendText } from '@/core/texts/backendText'
import { useLocale, useTexts } from '@/core/texts/i18n'

import { Bullet } from './Bullet'
import { CheckInInformation } from './CheckInInformation'
import { guestsLine } from './guestsLine'
import { HotelSection } from './HotelSection'
import { SeeAllFacilities } from './SeeAllFacilities'
import { Fees, Policies } from './Terms'
import { TickedNames } from './TickedNames'
import type { NetworkDetails } from './types'

/** How many amenities are shown before the "See All" link. */
const HIGHLIGHTS = 4

interface NetworkStayProps {
  name?: string
  details: NetworkDetails
  numberOfNights: number
  /** The number of adults. Children are not counted. */
  numberOfGuests: number
}

/** Information for guests of a partner hotel: the room, the house rules and the terms. */
export function NetworkStay({ name, details, numberOfNights, numberOfGuests }: NetworkStayProps) {
  const t = useTexts()
  const locale = useLocale()
  const { otherFacilities: facilities = [], rateAmenities = [], childAges } = details
  const guests = guestsLine({ numberOfNights, numberOfGuests, childAges }, t)

  return (
    <View>
      <HotelSection title={t('expedia.roomDetail')}>
        <RumoraText bold>{t('expedia.propAmenities')}</RumoraText>
        <TickedNames names={facilities.slice(0, HIGHLIGHTS).map(facility => backendText(facility.name, locale))} />
        {facilities.length > HIGHLIGHTS && (
          <SeeAllFacilities facilities={details.allFacilities?.length ? details.allFacilities : facilities} />
        )}
      </HotelSection>
      <View style={styles.room}>
        <RumoraText bold>{name}</RumoraText>
        <RumoraText style={styles.quiet}>{guests}</RumoraText>
        {rateAmenities.length > 0 && (
          <>
            <RumoraText bold>{`${t('expedia.include')}:`}</RumoraText>
            <TickedNames names={rateAmenities.map(amenity => amenity.name)} isIncluded />
          </>
        )}
      </View>
      <CheckInInformation details={details} />
      <Divider size="tiny" color={Colors.lightGray} />
      <Fees fee={details.fee} />
      <Policies policies={details.policies} />
      <HotelSection title={t('expedia.cancelPolicy')}>
        <RumoraText bold>{guests}</RumoraText>
        <View style={styles.box}>
          <RumoraText bold style={styles.boxTitle}>
            {t('expedia.nonRefundRate')}
          </RumoraText>
          <View style={styles.boxText}>
            <Bullet>
              <RumoraText size={12}>{t('expedia.nonRefundInfo.desc')}</RumoraText>
            </Bullet>
          </View>
        </View>
      </HotelSection>
    </View>
  )
}

const styles = StyleSheet.create({
  room: { gap: Layout.smallMargin, padding: Layout.baseMargin, backgroundColor: Colors.lightergray },
  quiet: { color: Colors.dimgray },
  box: { borderWidth: 1, borderRadius: Layout.baseRadius, borderColor: Colors.lightGray, overflow: 'hidden' },
  boxTitle: { padding: Layout.smallMargin, backgroundColor: Colors.lightergray },
  boxText: { padding: Layout.smallMargin },
})
