import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { textColors } from '@/components/looks/textColors'
import { RumoraText } from '@/components/RumoraText'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts, type Translate } from '@/core/texts/i18n'

import { CardFailure } from '../components/CardFailure'
import { CardFact, CardRule, CardTitle, StayCard } from '../components/StayCard'
import { getBookingDeposit, getBookingDetail } from '../selectors'
import type { Deposit } from '../types'
import { useLoadWithBooking } from '../useRequest'
import { requestDepositByBookingId } from './billActions'
import { chooseRefundAccount } from './chooseRefundAccount'

/** The deposits of the open booking. For a past stay, `depositType` is "refund". */
export function DepositInfo({ depositType }: { depositType?: 'refund' }) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const bookingId = useAppSelector(state => getBookingDetail(state)?.id) ?? ''
  const deposits = useAppSelector(state => getBookingDeposit(state, bookingId, depositType))
  const error = useAppSelector(state => state.bookingReducer.bookingDepositError)

  const load = () => dispatch(requestDepositByBookingId(bookingId, depositType))
  useLoadWithBooking(load)

  if (error === null && !deposits?.length) return null
  return (
    <StayCard>
      <CardTitle icon="wallet-outline" text={t('myBookings.depositInfo')} />
      <CardRule />
      {error !== null && <CardFailure reason={error} onRetry={load} />}
      {error === null && (
        <View style={styles.list}>
          {deposits?.map(({ _id, convertedDepositAmount, status, paymentType }) => (
            <View key={_id}>
              <View style={styles.amount}>
                <RumoraText bold>{t('common.amount')}</RumoraText>
                <RumoraText bold>{convertedDepositAmount}</RumoraText>
              </View>
              {status && (
                <CardFact
                  label={`${t('common.Status')}:`}
                  value={statusText(status, t)}
                  valueStyle={{ color: status === 'refunded' ? textColors.green : Colors.rumoraDarkred }}
                />
              )}
              {paymentType && <CardFact label={t('myBookings.transFrom')} value={paymentText(paymentType, t)} />}
            </View>
          ))}
          {deposits?.some(({ status }) => status !== 'refunded' && status !== 'needPayment') && (
            <RumoraButton
              type="bordered"
              caption={t('stay.selectAccount')}
              onPress={() => chooseRefundAccount({ bookingId, depositType })}
              accessibilityLabel="select-refund-account"
            />
          )}
        </View>
      )}
    </StayCard>
  )
}

/** Returns the name of a status, or "" for an unknown one. */
const statusText = (status: NonNullable<Deposit['status']>, t: Translate) =>
  ({
    received: t('stay.deposit.received'),
    needPayment: t('stay.deposit.needPayment'),
    confirmed: t('stay.deposit.confirmed'),
    needConfirm: t('stay.deposit.needConfirm'),
    refunded: t('stay.deposit.refunded'),
    pending: t('stay.deposit.pending'),
  })[status] ?? ''

const paymentText = (paymentType: string, t: Translate) =>
  ({
    bank_transfer: t('stay.bankTransfer'),
    credit_card: t('common.creditCard'),
    cash: t('common.cash'),
    virtual_account: t('stay.virtualAccount'),
  })[paymentType] ?? ''

const styles = StyleSheet.create({
  list: { gap: Layout.baseMargin },
  amount: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.lightergray,
  },
})
