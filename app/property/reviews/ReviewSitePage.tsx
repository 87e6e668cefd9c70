import { useEffect, useState } from 'react'

import { envConfig } from '@/core/environment'
import { joinUrl, makeQuery } from '@/core/links/urls'
import { firebase } from '@/platform/firebase'
import { WebView } from '@/platform/webView'

/** Shows the reviews on an external site as a web page. */
export function ReviewSitePage({ placeId, title }: { placeId?: string; title: string }) {
  const { URL, PARTNER_ID: partnerId } = envConfig.REVIEW_SITE
  const query = makeQuery({
    locationId: placeId,
    lang: 'en_US',
    partnerId,
    isTA: 'true',
    format: 'html',
    display: 'true',
  })
  const url = joinUrl(URL, `WidgetEmbed-cdspropertydetail${query}`)
  const [shown, setShown] = useState(url)

  useEffect(() => {
    firebase.analytics().logEvent('view_webview', { components: 'AccommodationReviewsScreen' })
  }, [shown])

  return <WebView url={url} title={title} onNavigate={({ url }) => setShown(url)} onMessage={() => undefined} />
}
