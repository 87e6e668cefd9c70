import { NavigationService, navigationRef } from '@/core/navigation'

export function closeCheckout() {
  const { routes } = (navigationRef.isReady() && navigationRef.getRootState()) || {}
  const checkout = routes?.findLast(({ name }) => name === 'payment')
  if (checkout) NavigationService.close(checkout.key)
}
