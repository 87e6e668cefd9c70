import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { PriceLines } from '@/components/PriceLines'
import { RumoraText } from '@/components/RumoraText'
import type { StayDurationType } from '@/core/constants'
import { useTexts } from '@/core/texts/i18n'
import { stayLength, type StayDuration } from '@/core/time/stayDuration'

import { StayNotes } from '../../order/StayNotes'
import { ConfirmationNote } from '../ConfirmationNote'
import { AmountDue } from './AmountDue'
import { PriceExtras, type PriceExtrasProps } from './PriceExtras'
import { chargesOf, couponRows, feeRows, promotionRows } from './priceRows'
import { SpecialRates } from './SpecialRates'

interface PriceDetailProps extends PriceExtrasProps {
  stayDuration: StayDuration
  stayDurationType: StayDurationType
}

/** The price of a stay without payment plans. */
export function PriceDetail({ stayDuration, stayDurationType, ...extras }: PriceDetailProps) {
  const t = useTexts()
  const { accommodationRoomDetail: room, isExtendBooking } = extras
  const length = stayLength(stayDuration, t)
  return (
    <>
      <View style={styles.name}>
        <RumoraText bold style={styles.centred}>
          {room.roomName}
        </RumoraText>
      </View>
      {stayDurationType !== 'yearly' && <StayNotes room={room} stay={stayDurationType} />}
      <ConfirmationNote room={room} isRibbon />
      <View>
        <RumoraText size={28} bold style={[styles.centred, styles.price]}>
          {room.convertedTotal}
        </RumoraText>
        <RumoraText style={styles.centred}>{`${t('unitDetailPage.totalFor')} ${length}`}</RumoraText>
      </View>
      <PriceLines
        lines={[
          { label: length, amount: room.convertedSubTotal },
          ...feeRows(chargesOf(room), isExtendBooking, t),
          ...(room.ppap ? [{ label: room.ppap.title, amount: room.ppap.convertedAmount }] : []),
          ...promotionRows(room),
          ...couponRows(room, t),
        ]}
      />
      <PriceExtras {...extras} />
      <AmountDue label={t('unitDetailPage.total')} amount={room.convertedTotal} />
      <SpecialRates rates={room.specialRates} />
    </>
  )
}

const styles = StyleSheet.create({
  // The negative margin lets the background reach both edges of the screen.
  name: { marginHorizontal: -Layout.baseMargin, padding: Layout.baseMargin, backgroundColor: Colors.lightergray },
  centred: { textAlign: 'center' },
  price: { color: Colors.rumoraRed },
})
