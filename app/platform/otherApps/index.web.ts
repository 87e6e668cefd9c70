import type { OpenOutside } from './types'

/** Milliseconds that an app may take to open. */
const TIME_TO_OPEN = 2000

export const openOutside: OpenOutside = address =>
  /^https?:/.test(address) ? Promise.resolve(openPage(address)) : openApp(address)

function openPage(address: string): boolean {
  // Without "noopener", because the browser would then not report a blocked page.
  const page = open('about:blank', '_blank')
  if (!page) return false
  page.opener = null
  page.location.href = address
  return true
}

/** Opens another app. Browsers do not report whether there is one, but the page loses the focus when it opens. */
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
