import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'

import { loadMethods } from '../methodActions'
import { restoreChoices } from './keptChoices'
import { leadOn } from './leadOn'
import { readStanding, type OrderStanding } from './standing'

/** The steps before a payment method is chosen. */
const EARLY_STEPS = ['guestInfo', 'paymentScreen']

/** "elsewhere" means that the guest has left the step, or that another screen was opened instead of it. */
export type Resumed = { at: 'step' | 'elsewhere' } | Extract<OrderStanding, { at: 'unknown' }>

/** Reloads the order of a checkout step and restores the guest's choices, or leads the guest on to another screen. */
export const resumeOrder =
  (step: string, bidGenId: string, isWanted: () => boolean): AppThunk<Promise<Resumed>> =>
  async (dispatch, getState) => {
    const order = await dispatch(readStanding(bidGenId))
    if (!isWanted()) return { at: 'elsewhere' }
    if (order.at === 'unknown') return order
    if (order.at !== 'payable') {
      await dispatch(leadOn(order))
      return { at: 'elsewhere' }
    }

    // Choices from another browser tab must not replace the choices made in the current tab.
    if (!getState().paymentReducer.guestInfo) await dispatch(restoreChoices())
    if (EARLY_STEPS.includes(step)) return { at: 'step' }
    await dispatch(loadMethods())
    const { guestInfo, paymentTypes } = getState().paymentReducer
    if (guestInfo && paymentTypes.length > 0) return { at: 'step' }
    await NavigationService.waitFor('navigate')
    if (isWanted()) NavigationService.navigate('paymentScreen', { bidGenId })
    return { at: 'elsewhere' }
  }
