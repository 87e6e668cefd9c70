import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import type { Result } from '@/core/http/result'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { OFFER_OVER } from '@/stays/actions'

import { loadMethods } from '../methods/enterPayment'
import { returnToUnit } from '../pay/returnToUnit'
import { closeCheckout } from './closeCheckout'
import { restoreChoices } from './keptChoices'
import { readPayable } from './readPayable'

/** The steps before a way to pay is chosen. */
const EARLY_STEPS = ['guestInfo', 'paymentScreen']

/**
 * Reads the order of a step again, with what the guest had chosen. Returns whether the step can be shown; if not, another
 * page opens.
 */
export const resumeOrder =
  (step: string, bidGenId: string, isWanted: () => boolean): AppThunk<Promise<Result<boolean>>> =>
  async (dispatch, getState) => {
    const result = await dispatch(readPayable(bidGenId, isWanted))
    if (result.status === 'failed' && result.errorCode === OFFER_OVER) {
      const { offerData: bid } = getState().paymentReducer
      DropdownHolder.alert('warn', '', result.reason)
      closeCheckout()
      await NavigationService.waitFor('navigate')
      dispatch(returnToUnit(bid?.genId === bidGenId ? bid : undefined))
      return { status: 'success', data: false }
    }
    if (result.status === 'failed') return result
    if (!result.data) return { status: 'success', data: false }

    await dispatch(restoreChoices())
    if (EARLY_STEPS.includes(step)) return { status: 'success', data: true }
    await dispatch(loadMethods())
    const { guestInfo, paymentTypes } = getState().paymentReducer
    if (guestInfo && paymentTypes.length > 0) return { status: 'success', data: true }
    await NavigationService.waitFor('replace')
    if (isWanted()) NavigationService.replace('paymentScreen', { bidGenId })
    return { status: 'success', data: false }
  }
