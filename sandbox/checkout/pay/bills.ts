import { instalmentSales } from '../../stays/instalmentSales'
import { orders } from '../../stays/records'
import { payCharge } from '../../stays/services/changes'
import { charges } from '../../stays/services/records'

/** Returns the bill with this id: a charge during a stay, or one payment of a payment plan. */
export function billWith(id: string) {
  const charge = charges.find(({ _id }) => _id === id)
  if (charge) {
    const { note: title, totalAmount: amount, paid: isPaid } = charge
    return { title, amount, isPaid, pay: () => payCharge(charge) }
  }
  const part = orders.flatMap(({ plan = [] }) => plan).find(({ linkId }) => linkId === id)
  return (
    part && {
      title: 'Installment',
      amount: part.amountWithFee,
      isPaid: part.paid,
      pay: () => void (part.paid = true),
    }
  )
}

export function depositBill(id: string) {
  const deposit = orders.flatMap(({ deposits }) => deposits).find(({ _id }) => _id === id)
  return (
    deposit && {
      title: 'Deposit',
      amount: deposit.amount,
      isPaid: deposit.status !== 'needPayment',
      pay: () => void Object.assign(deposit, { status: 'confirmed', paymentType: 'virtual_account' }),
    }
  )
}

/** Returns the bill for one month of a home that a user buys in instalments. */
export function instalmentBill(id: string) {
  const item = instalmentSales.flatMap(({ items }) => items).find(({ _id }) => _id === id)
  return (
    item && {
      title: 'Monthly Payment',
      amount: item.customerRate,
      isPaid: item.status === 'PAID',
      pay: () => void (item.status = 'PAID'),
    }
  )
}
