import { useTexts } from '@/core/texts/i18n'
import type { InstallmentType } from '@/property/types'

import { PlannedPrice, type PlannedPriceProps } from './PlannedPrice'
import { couponRows, feeRows } from './priceRows'

export function YearlyPriceDetail({ yearlyDuration, ...props }: PlannedPriceProps & { yearlyDuration: number }) {
  const t = useTexts()
  const { accommodationRoomDetail: room, isExtendBooking, selectedInstallmentType } = props

  /** The time between two payments, such as "3 months". A single month is just "month", without a number. */
  function periodOf({ times }: InstallmentType) {
    const months = (yearlyDuration * 12) / times
    return t('common.months', { count: months === 1 ? 0 : months })
  }

  const length = t('common.years', { count: yearlyDuration })
  const price = room.yearlyPrices[selectedInstallmentType]?.convertedPrice ?? ''
  return (
    <PlannedPrice
      {...props}
      stay="yearly"
      plans={room.yearlyPrices}
      word={t('unitDetailPage.installment.Installment')}
      periodOf={periodOf}
      lines={[
        { label: `${t('unitDetailPage.total')} ${length}`, amount: price },
        ...feeRows(room.additionalFees, isExtendBooking, t),
        ...couponRows(room, t),
      ]}
    />
  )
}
