import { NavigationService, navigationRef } from '@/core/navigation'
import { goBackPastReloadTo } from '@/platform/hardwareBack'

const isOutside = (path: string) => !/^[/](payment|veritransWebView)\b/.test(path)

/** Closes all steps of the checkout, including those that only the browser's history still knows after a reload. */
export async function closeCheckout() {
  const leaving = goBackPastReloadTo(isOutside)
  if (leaving) {
    await leaving
    return
  }
  const { routes } = (navigationRef.isReady() && navigationRef.getRootState()) || {}
  const checkout = routes?.findLast(({ name }) => name === 'payment')
  if (checkout) NavigationService.close(checkout.key)
}
