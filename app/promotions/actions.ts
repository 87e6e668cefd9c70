import { RUMORA_USER_AGENT } from '@/core/constants'
import { ask, NO_RESPONSE, pathTo } from '@/core/http/ask'
import { LatestRun } from '@/core/http/latestRun'
import { readList, withData, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'

import { findPromotion } from './findPromotion'
import { inLanguage } from './inLanguage'
import { promotionsLoad } from './loads'
import { landingUrl } from './page/share'
import type { LandingPage, PromotionPush, PromotionRecord } from './types'
import { updatePromotionPush } from './updates'

let running: Promise<void> | undefined

/**
 * Loads the promotions, or waits for a request that is already running. If loading fails, the store keeps the previous
 * promotions.
 */
export const requestPromotion = (): AppThunk<Promise<void>> => (dispatch, getState) => {
  if (!running || !getState().promotionReducer.isLoading) running = dispatch(loadPromotions())
  return running
}

const loadPromotions = (): AppThunk<Promise<void>> => async dispatch => {
  await dispatch(
    promotionsLoad.run('all', async signal => {
      const answer = await dispatch(ask<PromotionRecord[]>('app', 'promotions', {}, { signal }))
      const hasPicture = ({ _id, image, imageMobile }: Partial<PromotionRecord>) =>
        Boolean(_id && (imageMobile ?? image)?.c_url)
      return withData(readList(answer, hasPicture), promotions => ({ promotions }))
    }),
  )
}

/** Loads the web page of a promotion. Returns null if there is none. */
export const fetchPromotionByUrl =
  (urlName: string): AppThunk<Promise<Result<LandingPage | null>>> =>
  async dispatch =>
    withData(await dispatch(findPromotion('landingPages/checkPromotion', urlName)), promotion =>
      promotion
        ? landingPageOf({
            ...promotion,
            title: promotion.title_en || promotion.title,
            shareContent: promotion.shareDescription_en,
          })
        : null,
    )

type LandingRecord = Pick<
  PromotionRecord,
  'title' | 'urlName' | 'image' | 'imageMobile' | 'formattedTimeEnd' | 'shareContent'
>

function landingPageOf({ title, urlName = '', image, imageMobile, formattedTimeEnd, shareContent }: LandingRecord) {
  const picture = imageMobile ?? image
  const link = landingUrl(urlName)
  if (!picture || !link) return null
  return { title, urlName, link, formattedTimeEnd, shareContent, image: { id: picture._id, url: picture.c_url } }
}

interface PushRecord {
  title: string
  desc: string
  landingPage?: LandingRecord
}

const pushes = new LatestRun()

/** Loads the promotion of a push notification. Returns undefined when another notification was opened meanwhile. */
export const requestPromoPushDetailByUrl =
  (id: string): AppThunk<Promise<Result<PromotionPush> | undefined>> =>
  async dispatch => {
    const signal = pushes.start()
    const query = { platform: RUMORA_USER_AGENT }
    const result = await dispatch(ask<PushRecord | undefined>('app', pathTo('promoPushDetail', id), query, { signal }))
    if (signal.aborted) return undefined
    const promotionPush = result.status === 'success' && result.data ? pushOf(result.data) : null
    dispatch(updatePromotionPush({ promotionPush }))
    if (promotionPush) return { status: 'success', data: promotionPush }
    const isSilent = result.status === 'failed' && result.errorCode === NO_RESPONSE
    return isSilent ? result : { status: 'failed', reason: i18n.t('promotion.isGone') }
  }

function pushOf({ title, desc, landingPage: record }: PushRecord): PromotionPush | null {
  const push = { tagLine: title, shareContent: desc }
  if (!record) return push
  const landingPage = landingPageOf(inLanguage(record, i18n.locale))
  return landingPage && { ...push, landingPage }
}
