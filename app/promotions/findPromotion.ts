import { RUMORA_USER_AGENT } from '@/core/constants'
import { envConfig } from '@/core/environment'
import { kweApi } from '@/core/httpClient'
import { resultOf, withData, type Envelope, type Result } from '@/core/result'

import type { PromotionRecord } from './types'

/** The promotion of that name, or null when there is none. */
export async function findPromotion(
  path: 'landingPages/getByUrlName' | 'landingPages/checkPromotion',
  urlName: string,
  signal?: AbortSignal,
): Promise<Result<PromotionRecord | null>> {
  if (!urlName) return { status: 'success', data: null }
  const query = { key: envConfig.API_KEY, urlName, platform: RUMORA_USER_AGENT }
  const reply = await kweApi.get<Envelope<PromotionRecord | undefined>>(path, query, { signal })
  const result = resultOf(reply)
  const isRefused = result.status === 'failed' && reply.data?.status !== undefined
  return isRefused
    ? { status: 'success', data: null }
    : withData(result, promotion => (promotion?._id ? promotion : null))
}
