import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { brandPage } from '@/core/links/urls'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'

import { purchaseService } from './serviceActions'
import type { AddOnPurchase, InternetPackage, InStayService } from './types'

/** Shows why a service cannot be ordered. */
export const showServiceError = (reason = DEFAULT_ERROR_MESSAGE) =>
  askUser({
    title: i18n.t('common.Sorry'),
    message: reason === DEFAULT_ERROR_MESSAGE ? i18n.t('addOn.alert.cantProcess') : reason,
  })

interface Purchase {
  body: AddOnPurchase
  /** The title of the payment page. */
  title: string
  thanks: [title: string, message?: string]
  /** Called when the payment page is closed, even if nothing was paid. */
  onClose: () => void
  onPaid?: () => void
}

/** Orders a service and opens its payment page. */
export const buyService =
  ({ body, title, thanks, onClose, onPaid }: Purchase): AppThunk<Promise<void>> =>
  async dispatch => {
    const result = await dispatch(purchaseService(body))
    if (result.status === 'failed') return showServiceError(result.reason)
    await NavigationService.waitFor('navigate')
    NavigationService.navigate('rumoraWebView', {
      title,
      webViewURL: brandPage(`payment/rpm/${encodeURIComponent(result.data)}`),
      onClose,
      onSuccess: () => {
        NavigationService.goBack()
        DropdownHolder.alert('success', ...thanks)
        onPaid?.()
      },
    })
    return undefined
  }

/** Converts a service to the fields that the backend expects in an order. */
export function toPurchase(
  service: InStayService | InternetPackage,
  quantity?: number,
): AddOnPurchase['selectedAddOn'] {
  const { pmsItemId, name, description, price = 0, monthlyGeneralTaskNotification, item = {} } = service
  const { subCategory, generalTaskMonthlyRecurringDay, generalTaskType } = item
  return {
    pmsItemId,
    name,
    description,
    totalPrice: price * (quantity ?? 1),
    generalTaskCleaningQuantity: quantity ?? service.generalTaskCleaningQuantity,
    monthlyGeneralTaskNotification,
    subCategory,
    generalTaskMonthlyRecurringDay,
    generalTaskType,
  }
}
