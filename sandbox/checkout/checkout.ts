import type { User } from '../account/records'
import { findCalls, type LoggedCall } from '../core/calls'
import { clock, day } from '../core/clock'
import { localised } from '../core/language'
import { Refused } from '../core/route'
import { InvalidValue } from '../core/schema'
import { freesFromDeposit } from '../property/coupons'
import { depositOf, homeOf } from '../stays/home'
import type { Order, Payment } from '../stays/types'
import { amountDue } from './amount'
import { discountsFor, totalOf } from './discount'
import type { CheckoutForm, Transfer } from './form'
import { pay } from './pay/changes'
import { accountAt, newPayment } from './pay/payment'
import { paymentMethods } from './pay/records'
import { isStillFree } from './taken'

/**
 * Throws if the app pays an order under a new id although its last payment was not refused. The payment gateway would
 * take both payments.
 */
export function refuseSecondPayment({ bidId, paymentType }: CheckoutForm) {
  const [earlier, latest] = findCalls({ path: 'payments/checkoutPayment', match: { bidId, paymentType } }).slice(-2)
  const idOf = (call?: LoggedCall) => (call?.body as Partial<CheckoutForm>).transData?.transaction_details.order_id
  if (latest && !earlier?.refused && idOf(earlier) !== idOf(latest))
    throw new InvalidValue(`${idOf(latest)} is already being paid as ${idOf(earlier)}`)
}

/** Starts the payment of an order. If the order was placed without an account, it now belongs to the user. */
export function checkOut(order: Order, user: User, form: CheckoutForm) {
  refuseSettled(order)
  if (order.checkin < day(0))
    throw new Refused(localised('This check-in date has passed', 'Tanggal check-in ini sudah lewat'))
  if (!isStillFree(order))
    throw new Refused(
      localised(
        'Somebody else has just booked this home for these dates',
        'Tamu lain baru saja memesan hunian ini untuk tanggal tersebut',
      ),
    )
  const isCard = form.paymentType === 'credit_card'
  const discounts = discountsFor(order, user, form)
  const percentage = percentageOf(form)
  const home = homeOf(order)
  const due = amountDue(order, home, { paymentType: form.paymentType, discount: totalOf(discounts), percentage })
  const isAsked = home.property.deposit?.withBooking === true || form.payDeposit === 1
  const isWithDeposit = isAsked && !discounts.coupons.some(freesFromDeposit)
  const deposit = isWithDeposit ? depositOf(order) : 0
  // If the guest pays by card, the deposit is charged separately.
  refuseOtherAmount(form, isCard ? due.amount : due.amount + deposit)

  const bank = form.transData?.bank_transfer?.bank
  order.user = user.genId
  order.payment = newPayment(order, {
    paymentType: percentage === undefined ? form.paymentType : 'installment',
    bank: form.bank,
    ...due,
    ...discounts,
    deposit,
    va: bank === undefined ? undefined : accountAt(bank, order),
    ...cardIn(form),
  })
  saveForm(order, user, form)
  if (due.amount + deposit === 0) pay(order, order.payment)
}

/**
 * Returns the card that pays. If the guest wants to keep a new card, also returns the data to save. `token_id` begins
 * with the first six and last four digits of the card, and only new cards have a `xenditToken`.
 */
function cardIn({ transData, saveCC, xenditToken }: CheckoutForm): Pick<Payment, 'card' | 'keptCard'> {
  const [start, end, midtransToken = ''] = transData?.credit_card?.token_id.split('-') ?? []
  if (start === undefined) return {}
  const isKept = saveCC === 1 && xenditToken !== undefined
  const kept = { maskedCC: `${start}XXXXXX${end}`, midtransToken, midtransTokenEx: '', cardHolderName: '', cardEx: '' }
  return { card: `${start}-${end}`, keptCard: isKept ? { ...kept, xenditToken } : undefined }
}

export function refuseSettled({ payment, host, bookedAt }: Order) {
  if (payment?.paidAt !== undefined || bookedAt !== undefined)
    throw new Refused(localised('This order is paid already', 'Pesanan ini sudah dibayar'))
  if (host === 'refused')
    throw new Refused(localised('The host has declined this order', 'Pemilik menolak pesanan ini'))
  if (payment && payment.dateExpired <= clock.now())
    throw new Refused(localised('This offer has expired', 'Penawaran ini sudah kedaluwarsa'))
}

/** Returns the fee for paying in instalments, in per cent, or undefined for a single payment. */
function percentageOf({ installmentBank, installmentTerm }: CheckoutForm): number | undefined {
  if (installmentTerm === undefined) return undefined
  const banks = paymentMethods.flatMap(({ installmentBanks = [] }) => installmentBanks)
  const terms = banks.find(({ _id }) => _id === installmentBank)?.installment
  const term = terms?.find(({ terms }) => terms === installmentTerm)
  if (!term) throw new Refused("This bank doesn't offer these installments")
  return term.percentage
}

function refuseOtherAmount({ transData }: CheckoutForm, amount: number) {
  const asked = transData?.transaction_details.gross_amount
  if (asked !== undefined && asked !== amount) {
    throw new Refused(`The amount is ${asked}, but ${amount} is due`)
  }
}

function saveForm(order: Order, { idNumber, address }: User, form: CheckoutForm) {
  const { contactName: name, contactEmail: email, contactPhone: phone, rpmCheckinTime = order.checkinTime } = form
  order.contact = { name, email, phone }
  order.guest = {
    idNumber,
    address,
    ...order.guest,
    name: form.guestName || name,
    email: form.guestEmail || email,
  }
  order.checkinTime = rpmCheckinTime
  order.requests = {
    accessParking: form.accessParking,
    loadingItems: form.loadingItems,
    amountItems: form.amountItems,
    propertyModification: form.propertyModification,
    propertyModificationOthers: form.propertyModificationOthers,
  }
}

/**
 * Saves the bank account from which the guest transfers the money. If the guest wants, refunds go to the same account.
 */
export function reportTransfer(order: Order, user: User, transfer: Transfer) {
  if (order.payment?.paymentType !== 'bank_transfer') throw new Refused('This order is not paid by bank transfer')
  order.payment.transfer = transfer
  const { saveBT, bankSource: bank, accountNumber, accountName } = transfer
  if (saveBT === 1) user.bankAccountInfo = { bank, accountNumber, accountName }
}
