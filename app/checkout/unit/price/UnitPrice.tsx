import { StyleSheet, View } from 'react-native'

import { FailureView } from '@/components/FailureView'
import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { calculateStayDuration } from '@/core/time/stayDuration'
import noBook from '@/images/kwe-no-book.svg'
import { Picture } from '@/platform/picture'
import { getAccommodationRoomDetail } from '@/property/selectors'

import { choosePlan } from '../unitActions'
import { MonthlyPriceDetail } from './MonthlyPriceDetail'
import { PriceDetail } from './PriceDetail'
import { YearlyPriceDetail } from './YearlyPriceDetail'

interface UnitPriceProps {
  /** Whether the prices for a new stay are loading. */
  isPricing: boolean
  /** The ids of the add-ons in the booking that is extended. */
  parentAddOn: string[]
  onRetry: () => void
}

/** The price of the unit for the chosen stay, or the reason why there is none. */
export function UnitPrice({ isPricing, parentAddOn, onRetry }: UnitPriceProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const room = useAppSelector(getAccommodationRoomDetail)
  const search = useAppSelector(state => state.searchReducer.search)
  const error = useAppSelector(state => state.accommodationReducer.accommodationRoomsError)
  const selectedInstallmentType = useAppSelector(state => state.accommodationReducer.selectedInstallmentTypeIndex)

  if (error !== null) return <FailureView reason={error} onRetry={onRetry} />
  if (!room) return isPricing ? null : <NotAvailable message={t('unitDetailPage.notAvail')} />
  if (room.isNotAvailable) {
    const period = t(`common.${room.isNotAvailable}`)
    return <NotAvailable message={t('unitDetailPage.notAvailFor', { period })} />
  }

  const extras = {
    accommodationRoomDetail: room,
    isLoadingAddOnResult: isPricing,
    parentAddOn,
    isExtendBooking: search.parentBookingId !== null,
  }
  const plan = {
    selectedInstallmentType,
    handleSelectInstallmentType: (index: number) => void dispatch(choosePlan(index)),
  }
  const stayDuration = calculateStayDuration(search.checkInDate, search.checkOutDate)
  if (room.yearlyPrices.length > 0) return <YearlyPriceDetail {...extras} {...plan} yearlyDuration={search.duration} />
  if (room.monthlyPrices.length > 0) return <MonthlyPriceDetail {...extras} {...plan} stayDuration={stayDuration} />
  return <PriceDetail {...extras} stayDuration={stayDuration} stayDurationType={search.stayDurationType} />
}

const NotAvailable = ({ message }: { message: string }) => (
  <View style={styles.missing}>
    <Picture source={noBook} contentFit="contain" style={styles.picture} />
    <RumoraText size={16} style={styles.message}>
      {message}
    </RumoraText>
  </View>
)

const styles = StyleSheet.create({
  missing: { alignItems: 'center', gap: Layout.baseMargin, padding: Layout.baseMargin },
  picture: { width: 125, height: 125 },
  message: { textAlign: 'center' },
})
