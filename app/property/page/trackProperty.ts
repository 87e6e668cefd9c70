import { eventOriginOf } from '@/core/eventOrigin'
import type { AppThunk } from '@/core/state/redux'
import { engagement } from '@/platform/engagement'

/** Tells the campaigns what is done about the property whose page is open. */
export const trackProperty =
  (event: string, more: object = {}): AppThunk =>
  (_, getState) => {
    const { accommodationReducer, appReducer } = getState()
    const { _id, propertyType, name } = accommodationReducer.accommodationData ?? {}
    engagement.trackEvent(event, {
      af_content_id: _id,
      af_content_type: propertyType,
      af_description: name,
      ...more,
      ...eventOriginOf(appReducer),
    })
  }
