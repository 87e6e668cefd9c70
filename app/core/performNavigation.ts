import { UTM } from './constants'
import { envConfig } from './environment'
import { brandPathOf, pageOf } from './links/link'
import { joinUrl, makeQuery, originQuery, sitePage } from './links/urls'
import { NavigationService } from './navigation'
import { removePushNotificationData } from './state/actions'
import type { AppThunk } from './state/redux'
import { i18n } from './texts/i18n'

const withoutHeader = (page: string) => `${page}${page.includes('?') ? '&' : '?'}noHeader=true`
const invitationTo = (title: string) => i18n.t('common.invitation', { title })

/** Opens the page that the latest push message links to, and then removes the message from the store. */
export const performNavigation = (): AppThunk => (dispatch, getState) => {
  const { specialUrl, specialTitle, url, title } = getState().appReducer.pushNotificationData?.additionalData ?? {}
  if (specialUrl) openSpecial(specialUrl, specialTitle || i18n.t('push.promotion'))
  if (url && pageOf(url)) openWebPage(url, title || 'Rumora')
  dispatch(removePushNotificationData())
}

function openSpecial(name: string, title: string) {
  const query = makeQuery(originQuery(UTM.SHARE_LANDING))
  NavigationService.navigate('promotion', {
    title,
    uri: withoutHeader(joinUrl(envConfig.MOBILE_URL, `special/${name}`)),
    pageUrl: sitePage(`special/${name.split('?')[0]}`) + query,
    shareContent: invitationTo(title),
  })
}

function openWebPage(url: string, title: string) {
  const uri = brandPathOf(url) === undefined ? url : withoutHeader(url)
  NavigationService.navigate('promotion', { title, uri, pageUrl: url, shareContent: invitationTo(title) })
}
