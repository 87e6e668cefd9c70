import { engagement } from '@/platform/engagement'
import type { PropertyRecord } from '@/search/types'

/** Tells the campaigns which card of a section was opened; `place` counts from 1. */
export const trackCard = (section: string, place: number, { _id, propertyType, name }: PropertyRecord) =>
  engagement.trackEvent(`${section}_${place}`, {
    af_content_id: _id,
    af_content_type: propertyType,
    af_description: name,
    api_t: 'rumora_app',
    real_time_action: true,
  })
