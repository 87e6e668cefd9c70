import { checkoutSheets } from '@/checkout/sheets'
import { bookingSheets } from '@/checkout/unit/sheets'
import { forSaleSheets } from '@/forsale/sheets'
import { hotelsSheets } from '@/hotels/sheets'
import { promotionsSheets } from '@/promotions/sheets'
import { propertySheets } from '@/property/sheets'
import { resultsSheets } from '@/results/sheets'
import { servicesSheets } from '@/stays/services/sheets'
import { bookingsSheets } from '@/stays/sheets'

/** All sheets that can be opened by name. Each feature declares its own in `sheets.ts`. */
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
