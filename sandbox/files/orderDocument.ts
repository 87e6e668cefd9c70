import { formatDay } from '@/core/time/day'

import { findOne } from '../core/collection'
import { type Language, guestLanguage } from '../core/language'
import { homeOf } from '../stays/home'
import { orders } from '../stays/records'
import type { Order } from '../stays/types'
import type { PdfPage } from './pdf'

export type Texts = Record<Language, PdfPage>

export const rupiah = (amount: number) => `Rp${amount.toLocaleString('id')}`

export const guestOf = ({ guest, contact }: Order) => guest.name ?? contact.name ?? ''

/** Returns a function that takes the `orderId` of an order, and creates a document about it in the guest's language. */
export const forOrder = (textsFor: (order: Order) => Texts) => (orderId: string) => {
  const order = findOne(orders, { orderId })
  const language = guestLanguage()
  return { facts: factsIn[language](order), ...textsFor(order)[language] }
}

const factsIn = {
  en: (order: Order): PdfPage['facts'] => [
    ['Order', order.orderId],
    ['Guest', guestOf(order)],
    ['Home', homeOf(order).property.name],
    ['Address', homeOf(order).property.address],
    ['Stay', `${formatDay(order.checkin, 'en')} - ${formatDay(order.checkout, 'en')}`],
  ],
  id: (order: Order): PdfPage['facts'] => [
    ['Nomor pesanan', order.orderId],
    ['Tamu', guestOf(order)],
    ['Hunian', homeOf(order).property.name],
    ['Alamat', homeOf(order).property.address],
    ['Masa inap', `${formatDay(order.checkin, 'id')} - ${formatDay(order.checkout, 'id')}`],
  ],
}
