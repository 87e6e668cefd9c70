import { homePath } from '@/core/links/urls'

interface SaleHomeInUrl {
  urlName?: string
  city?: { urlName?: string; name?: string }
}

/** Returns the path of a home's page. It is the same in this app and on the public website. */
export const saleUrl = (home?: SaleHomeInUrl | null) =>
  homePath('property-jual-beli', home && { ...home, city: { urlName: home.city?.urlName ?? home.city?.name } })
