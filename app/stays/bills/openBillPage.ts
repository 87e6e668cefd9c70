import { brandPage } from '@/core/address'
import { pathTo } from '@/core/ask'
import { NavigationService } from '@/core/navigation'

interface BillPage {
  title?: string
  /** The page tells that the money has come. */
  onSuccess?: () => void
  /** It has been left, whether or not anything was paid. */
  onClose?: () => void
}

/** Opens the page of the brand's site that takes the money for a bill, and returns whether it was opened. */
export function openBillPage(
  place: 'payment/rpm' | 'payment/deposit' | 'miscPayment',
  id: string | undefined,
  page: BillPage,
): boolean {
  const path = pathTo(place, id)
  return path !== undefined && NavigationService.navigate('rumoraWebView', { ...page, webViewURL: brandPage(path) })
}
