import { bookingSheets, type BookingSheets } from '@/checkout/unit/sheets'
import { bookingsSheets, type BookingsSheets } from '@/stays/sheets'
import { checkoutSheets, type CheckoutSheets } from '@/checkout/sheets'
import { forSaleSheets, type ForSaleSheets } from '@/forsale/sheets'
import { hotelsSheets, type HotelsSheets } from '@/hotels/sheets'
import { promotionsSheets, type PromotionsSheets } from '@/promotions/sheets'
import { propertySheets, type PropertySheets } from '@/property/sheets'
import { resultsSheets, type ResultsSheets } from '@/results/sheets'
import { servicesSheets, type ServicesSheets } from '@/stays/services/sheets'

/** What each named sheet takes in `RumoraSwipeModal.show`, beside the settings of the sheet itself. A feature declares its own in its sheets.ts. */
export type SheetContents = BookingSheets &
  BookingsSheets &
  CheckoutSheets &
  ForSaleSheets &
  HotelsSheets &
  PromotionsSheets &
  PropertySheets &
  ResultsSheets &
  ServicesSheets

export const sheets = {
  ...bookingSheets,
  ...bookingsSheets,
  ...checkoutSheets,
  ...forSaleSheets,
  ...hotelsSheets,
  ...promotionsSheets,
  ...propertySheets,
  ...resultsSheets,
  ...servicesSheets,
}
