import type { OpenAppStore, RateInStore } from './types'

/** Reloads the page, which always loads the newest version. */
export const openAppStore: OpenAppStore = () => {
  location.reload()
  return Promise.resolve()
}

/** Does nothing, because web apps have no store. */
export const rateInStore: RateInStore = () => Promise.resolve(false)
