import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'

import { openStay } from './paidStay'
import { returnToUnit } from './returnToUnit'
import type { OrderStanding } from './standing'

/**
 * Opens the screen on which the guest continues when an order can't be paid (again): its stay, the screen that waits
 * for the card payment, or the unit or home, where the guest can order again.
 */
export const leadOn =
  (order: Exclude<OrderStanding, { at: 'payable' | 'unknown' }>): AppThunk<Promise<unknown>> =>
  async dispatch => {
    switch (order.at) {
      case 'paid':
        return openStay(order.bid)
      case 'maybePaid': {
        const { genId: bidGenId = '', orderId = '' } = order.bid
        await NavigationService.waitFor('navigate')
        return NavigationService.navigate('veritransWebView', { title: `#${orderId}`, bidGenId })
      }
      case 'over':
        DropdownHolder.alert('warn', '', i18n.t('paymentPage.offerExp'))
        return dispatch(returnToUnit(order.bid))
    }
  }
