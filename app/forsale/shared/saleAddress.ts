import { homePath } from '@/core/links/address'

interface AddressedSaleHome {
  urlName?: string
  city?: { urlName?: string; name?: string }
}

/** Returns the path of a home's page. It is the same in this app and on the public website. */
export const saleAddress = (home?: AddressedSaleHome | null) =>
  homePath('property-jual-beli', home && { ...home, city: { urlName: home.city?.urlName ?? home.city?.name } })
