import type { OpenAppStore } from './types'

/** A page that is loaded anew is the newest version. */
export const openAppStore: OpenAppStore = () => {
  location.reload()
  return Promise.resolve()
}
