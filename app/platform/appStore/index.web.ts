import type { OpenAppStore, RateInStore } from './types'

/** Reloads the web page, which loads the newest version of the app. */
export const openAppStore: OpenAppStore = () => {
  location.reload()
  return Promise.resolve()
}

/** Does nothing, because web apps have no store. */
export const rateInStore: RateInStore = () => Promise.resolve(false)
