import { createAction } from '@reduxjs/toolkit'

import { actionTypes } from '@/core/state/actionTypes'
import { segmentOf, sitePage } from '@/core/address'
import { RUMORA_USER_AGENT } from '@/core/constants'
import { envConfig } from '@/core/environment'
import { kweApi } from '@/core/httpClient'
import type { AppThunk } from '@/core/state/redux'
import { listOf, resultOf, withData, type Envelope } from '@/core/result'

import { promotionsLoad } from './loads'
import type { PromotionPush, PromotionRecord } from './types'

export const updatePromotionPush = createAction<{ promotionPush: PromotionPush | null }>(
  actionTypes.UPDATE_PROMOTION_PUSH,
)

/** Loads the promotions. Those that are stored stay when that fails. */
export const requestPromotion = (): AppThunk<Promise<void>> => async dispatch => {
  await dispatch(
    promotionsLoad.run('all', async signal => {
      const reply = await kweApi.get('promotions', { key: envConfig.API_KEY }, { signal })
      const result = listOf<PromotionRecord>(reply, ({ _id, image, imageMobile }) =>
        Boolean(_id && (imageMobile ?? image)?.c_url),
      )
      return withData(result, promotions => ({ promotions }))
    }),
  )
}

interface Picture {
  _id: string
  c_url: string
}

interface PushRecord {
  title: string
  desc: string
  landingPage?: { title: string; urlName: string; image?: Picture; imageMobile?: Picture }
}

/** Loads the promotion of a pushed message, and tells whether there is one to show. */
export const requestPromoPushDetailByUrl =
  (id: string): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const code = segmentOf(id)
    const query = { key: envConfig.API_KEY, platform: RUMORA_USER_AGENT }
    const reply = code
      ? await kweApi.get<Envelope<PushRecord | undefined>>(`promoPushDetail/${code}`, query)
      : { ok: false }
    const result = resultOf(reply)
    const promotionPush = result.status === 'success' && result.data ? pushOf(result.data) : null
    dispatch(updatePromotionPush({ promotionPush }))
    return promotionPush !== null
  }

function pushOf({ title, desc, landingPage }: PushRecord): PromotionPush | null {
  const push = { tagLine: title, shareContent: desc }
  if (!landingPage) return push
  const picture = landingPage.imageMobile ?? landingPage.image
  const name = segmentOf(landingPage.urlName)
  if (!picture || !name) return null
  const link = sitePage(`en/special/${name}`)
  return { ...push, landingPage: { title: landingPage.title, link, image: { id: picture._id, url: picture.c_url } } }
}
