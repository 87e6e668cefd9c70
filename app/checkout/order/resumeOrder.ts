import type { Result } from '@/core/http/result'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { OFFER_OVER } from '@/stays/actions'

import { loadMethods } from '../methods/enterPayment'
import { restoreChoices } from './keptChoices'
import { leaveExpired } from './leaveExpired'
import { readPayable } from './readPayable'

/** The steps before a payment method is chosen. */
const EARLY_STEPS = ['guestInfo', 'paymentScreen']

/**
 * Reloads the order of a checkout step and restores the guest's choices. Returns false if another screen was opened
 * instead of the step.
 */
export const resumeOrder =
  (step: string, bidGenId: string, isWanted: () => boolean): AppThunk<Promise<Result<boolean>>> =>
  async (dispatch, getState) => {
    const result = await dispatch(readPayable(bidGenId, isWanted))
    if (result.status === 'failed' && result.errorCode === OFFER_OVER) {
      const { bid } = getState().paymentReducer
      await dispatch(leaveExpired(bid?.genId === bidGenId ? bid : undefined))
      return { status: 'success', data: false }
    }
    if (result.status === 'failed') return result
    if (!result.data) return { status: 'success', data: false }

    // Choices from another browser tab must not replace the choices made in the current tab.
    if (!getState().paymentReducer.guestInfo) await dispatch(restoreChoices())
    if (EARLY_STEPS.includes(step)) return { status: 'success', data: true }
    await dispatch(loadMethods())
    const { guestInfo, paymentTypes } = getState().paymentReducer
    if (guestInfo && paymentTypes.length > 0) return { status: 'success', data: true }
    await NavigationService.waitFor('replace')
    if (isWanted()) NavigationService.replace('paymentScreen', { bidGenId })
    return { status: 'success', data: false }
  }
