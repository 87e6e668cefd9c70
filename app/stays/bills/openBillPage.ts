import { pathTo } from '@/core/http/ask'
import { brandPage } from '@/core/links/urls'
import { NavigationService } from '@/core/navigation'

interface BillPage {
  title?: string
  /** Called when the web page reports that the bill is paid. */
  onSuccess?: () => void
  /** Called when the web page is closed, even if nothing was paid. */
  onClose?: () => void
}

/** Opens the web page on which a bill is paid. Returns whether it was opened. */
export function openBillPage(
  place: 'payment/rpm' | 'payment/deposit' | 'miscPayment',
  id: string | undefined,
  page: BillPage,
): boolean {
  const path = pathTo(place, id)
  return path !== undefined && NavigationService.navigate('rumoraWebView', { ...page, webViewURL: brandPage(path) })
}
