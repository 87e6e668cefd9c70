import type { PriceLine } from '@/components/PriceLines'
import type { Translate } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'
import type { AccommodationRoomDetail } from '@/property/types'
import { chargeName } from '@/stays/shared/chargeName'

/** Shows the explanation of a price row in a dialog. */
export const explainRow = (message: string, t: Translate) =>
  askUser({ message, buttons: [{ text: t('common.close') }], isDismissible: true })

const isCleaning = ({ title }: { title: string }) => title.toLowerCase() === 'cleaning fee'

/** The rows of the fees. Extensions have no cleaning fee. */
export const feeRows = (fees: AccommodationRoomDetail['additionalFees'], isExtension: boolean, t: Translate) =>
  fees
    .filter(fee => !(isExtension && isCleaning(fee)))
    .map((fee): PriceLine => ({
      label: chargeName(fee.title, t) || t('unitDetailPage.otherFee'),
      amount: fee.convertedAmount,
      onInfo: isCleaning(fee) ? () => explainRow(t('unitDetailPage.cleaningFeeInfo'), t) : undefined,
    }))

/** The fees of a unit, without those that cost nothing. */
export const chargesOf = ({ additionalFees }: AccommodationRoomDetail) =>
  additionalFees.filter(({ amount }) => amount > 0)

export const promotionRows = ({ discount }: AccommodationRoomDetail): PriceLine[] =>
  discount ? [{ label: discount.name, amount: discount.convertedAmount }] : []

export const couponRows = ({ publicCoupon }: AccommodationRoomDetail, t: Translate): PriceLine[] =>
  publicCoupon ? [{ label: t('unitDetailPage.promo'), amount: publicCoupon.convertedAmount }] : []
