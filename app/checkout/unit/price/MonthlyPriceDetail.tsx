import { useTexts } from '@/core/texts/i18n'
import { stayLength, type StayDuration } from '@/core/time/stayDuration'

import { PlannedPrice, type PlannedPriceProps } from './PlannedPrice'
import { chargesOf, couponRows, feeRows, promotionRows } from './priceRows'
import { SpecialRates } from './SpecialRates'

/** The price of a monthly stay: first the rent with its promotion, then the fees and the coupon. */
export function MonthlyPriceDetail({ stayDuration, ...props }: PlannedPriceProps & { stayDuration: StayDuration }) {
  const t = useTexts()
  const { accommodationRoomDetail: room, isExtendBooking, selectedInstallmentType } = props
  const subtotal = { label: t('unitDetailPage.subtotal'), amount: room.convertedSubTotal }
  return (
    <>
      <PlannedPrice
        {...props}
        stay="monthly"
        plans={room.monthlyPrices}
        word={t('common.installment')}
        periodOf={() => t('common.month')}
        lines={[
          { label: `${t('unitDetailPage.total')} ${stayLength(stayDuration, t)}`, amount: room.convertedFullPrice },
          ...(room.discount ? [...promotionRows(room), subtotal] : []),
          ...feeRows(chargesOf(room), isExtendBooking, t),
          ...couponRows(room, t),
        ]}
      />
      {selectedInstallmentType >= 0 && <SpecialRates rates={room.specialRates} />}
    </>
  )
}
