import { homePath } from '@/core/links/address'

interface AddressedSaleHome {
  urlName?: string
  city?: { urlName?: string; name?: string }
}

/** The path of the page of a home for sale, in the app and on the brand's site. */
export const saleAddress = (home?: AddressedSaleHome | null) =>
  homePath('property-jual-beli', home && { ...home, city: { urlName: home.city?.urlName ?? home.city?.name } })
