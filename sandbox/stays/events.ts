import { event } from '../core/events'
import { codeIn, record } from '../core/schema'
import { accept, book, refuse } from './changes'
import type { Order } from './types'

const bid = record({ order: codeIn<Order>('orders') })

event('bid.accept', bid, ({ order }) => accept(order))
event('bid.refuse', bid, ({ order }) => refuse(order))
event('bid.book', bid, ({ order }) => book(order))
