import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import type { Bid } from '@/stays/shared/bid'

import { returnToUnit } from '../pay/returnToUnit'
import { closeCheckout } from './closeCheckout'

/** Closes the checkout of an expired order and opens its unit or home, where the guest can order again. */
export const leaveExpired =
  (bid?: Bid): AppThunk<Promise<void>> =>
  async dispatch => {
    DropdownHolder.alert('warn', '', i18n.t('paymentPage.offerExp'))
    closeCheckout()
    await NavigationService.waitFor('navigate')
    dispatch(returnToUnit(bid))
  }
