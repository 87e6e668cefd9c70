import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { methodWith } from '@/stays/shared/paymentMethods'

import { getOffer } from '../selectors'

/** The values for the header and the summary of the order, or undefined while there is no order. */
export function useOrder() {
  const t = useTexts()
  const { offer } = useAppSelector(getOffer)
  const paymentType = useAppSelector(state => state.paymentReducer.paymentType)
  if (!offer) return undefined

  const { formattedDeposit: deposit, payDeposit } = offer
  const isDepositSeparate = payDeposit && methodWith(paymentType)?.deposit === 'separate'
  const depositKey = isDepositSeparate
    ? 'paymentPage.depositSeparate'
    : payDeposit
      ? 'paymentPage.depositInc'
      : 'paymentPage.depositExc'
  return {
    offer,
    isDepositSeparate,
    /** Whether only the first part of the price is due now. */
    isFirstPayment: (offer.installmentData?.installments.length ?? 0) > 1,
    amount: isDepositSeparate ? offer.convertedTotalWithoutDeposit : offer.convertedTotal,
    depositNote: deposit && t(depositKey, { deposit }),
  }
}
