import { setOfferResult } from '@/checkout/actions'
import { sendOfferExpedia } from '@/checkout/unit/actions'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { closeLayers } from '@/components/overlays/Layers'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import type { SendOfferExpediaPayload } from '@/stays/shared/hotel/types'

/** With these the network says why, whatever has become of the bid. */
const REASONED = ['offer2fast', 'rooms_unavailable', 'price_mismatch']

/**
 * Bids for a room of the network and goes on to the checkout, which also asks again where no answer has come. A refusal
 * tells its reason here; only "rejected" has more to say. Nothing of it reaches a user who has left the page.
 */
export const reserveRoom =
  (sendOfferExpediaPayload: SendOfferExpediaPayload, routeKey: string): AppThunk<Promise<'rejected' | undefined>> =>
  async dispatch => {
    const {
      errorCode = '',
      bidStatus,
      errorMessage,
    } = await dispatch(sendOfferExpedia(sendOfferExpediaPayload)).catch(
      // The page must not stay covered by a room that nobody could bid for.
      () => dispatch(setOfferResult({ errorMessage: DEFAULT_ERROR_MESSAGE })).payload,
    )
    if (!NavigationService.isInFront(routeKey)) return undefined
    if (bidStatus === 'rejected' && !REASONED.includes(errorCode)) return 'rejected'
    if (errorMessage) {
      DropdownHolder.alert('error', '', errorMessage)
      return undefined
    }
    await NavigationService.waitFor('navigate')
    if (!NavigationService.isInFront(routeKey)) return undefined
    // Whatever was opened right after the press would lie over the checkout.
    closeLayers()
    NavigationService.navigate('payment', {
      screen: 'guestInfo',
      params: { isExpedia: true, sendOfferExpediaPayload },
    })
    return undefined
  }
