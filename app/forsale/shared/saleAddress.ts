import { homePath } from '@/core/address'

interface AddressedSaleHome {
  urlName?: string
  city?: { urlName?: string; name?: string }
}

/** Where a home for sale has its page, in the app as on the brand's site. Its city has a name only. */
export const saleAddress = (home?: AddressedSaleHome | null) =>
  homePath('property-jual-beli', home && { ...home, city: { urlName: home.city?.urlName ?? home.city?.name } })
