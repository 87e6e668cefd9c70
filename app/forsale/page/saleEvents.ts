import { firebase } from '@/platform/firebase'

import type { BuySellProperty } from '../types'

export type LogSaleEvent = (name: string, more?: Record<string, string | number | undefined>) => void

/** Creates a function that logs events on the page of a home for sale. */
export const saleEventsOf =
  ({ genId, displayPrice: price, name: property_name }: BuySellProperty): LogSaleEvent =>
  (name, more) =>
    firebase.analytics().logEvent(name, { screen_name: 'property_details', genId, price, property_name, ...more })
