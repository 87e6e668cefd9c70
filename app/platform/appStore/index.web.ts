import type { OpenAppStore, RateInStore } from './types'

/** Reloading the page brings the newest version. */
export const openAppStore: OpenAppStore = () => {
  location.reload()
  return Promise.resolve()
}

/** There is no store for web pages. */
export const rateInStore: RateInStore = () => Promise.resolve(false)
