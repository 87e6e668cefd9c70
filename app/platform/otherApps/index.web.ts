import type { OpenOutside } from './types'

/** How long an app may take to open, in milliseconds. */
const TIME_TO_OPEN = 2000

export const openOutside: OpenOutside = address =>
  /^https?:/.test(address) ? Promise.resolve(openPage(address)) : openApp(address)

function openPage(address: string): boolean {
  // With "noopener" the browser would not tell whether it has refused the page.
  const page = open('about:blank', '_blank')
  if (!page) return false
  page.opener = null
  page.location.href = address
  return true
}

/** A browser does not tell whether there is an app for the address; but the page loses the focus to it. */
function openApp(address: string): Promise<boolean> {
  location.href = address
  return new Promise(resolve => {
    const end = (hasOpened: boolean) => {
      removeEventListener('blur', leave)
      clearTimeout(timer)
      resolve(hasOpened)
    }
    const leave = () => end(true)
    const timer = setTimeout(() => end(false), TIME_TO_OPEN)
    addEventListener('blur', leave)
  })
}
