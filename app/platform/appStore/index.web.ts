import type { OpenAppStore, RateInStore } from './types'

/** A page that is loaded anew is the newest version. */
export const openAppStore: OpenAppStore = () => {
  location.reload()
  return Promise.resolve()
}

/** Nobody gives stars to a page. */
export const rateInStore: RateInStore = () => Promise.resolve(false)
