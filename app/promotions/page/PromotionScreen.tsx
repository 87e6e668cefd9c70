import { useEffect, useRef, useState } from 'react'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { FailureView } from '@/components/FailureView'
import { Colors } from '@/components/looks/StyleConstants'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import type { Result } from '@/core/http/result'
import { openLink, pageOf } from '@/core/links/link'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { firebase } from '@/platform/firebase'
import { WebView } from '@/platform/webView'
import { HeaderShare } from '@/results/shared/HeaderShare'
import { useShareLink } from '@/results/shared/useShareLink'

import { fetchPromotionByUrl } from '../actions'
import type { PromotionWebPage } from '../routes'
import type { LandingPage } from '../types'
import { linkedHome } from './linkedHome'
import { webPageOf } from './share'
import { openPromotions } from './usePromotionPage'

/** The web page of a promotion. Its links to homes open in the app. */
export default function PromotionScreen({ route: { params = {}, key } }: ScreenProps<'promotion'>) {
  const { page, reason, retry } = useWebPage(params)
  const sharing = useShareLink({ pageUrl: page?.pageUrl, shareContent: page?.shareContent ?? '' })
  const hasTakenOver = useRef(false)

  function follow(url: string) {
    const home = linkedHome(url)
    if (!home || hasTakenOver.current) return
    hasTakenOver.current = true
    NavigationService.close(key)
    void openLink(home)
  }

  const header = (
    <RumoraHeader
      title={page?.title}
      renderLeftItem={() => <RumoraNavigationButton />}
      renderRightItem={() => <HeaderShare sharing={sharing} color={Colors.white} />}
    />
  )
  const webPage = page && pageOf(page.uri)
  return (
    <RumoraScreen header={header} isBusy={sharing.isRequestingShare}>
      {reason !== undefined && <FailureView reason={reason} onRetry={retry} />}
      {!page && reason === undefined && <CustomActivityIndicator />}
      {webPage && (
        <WebView
          url={webPage.href}
          title={page.title}
          onNavigate={({ url }) => follow(url)}
          onPage={() => firebase.analytics().logEvent('view_webview', { components: 'PromotionScreen' })}
        />
      )}
    </RumoraScreen>
  )
}

/**
 * Returns the web page that the parameters describe. If they only contain a promotion's name, its web page is loaded.
 */
function useWebPage(params: PromotionWebPage | { routeParam?: string[] }) {
  const dispatch = useAppDispatch()
  const [found, setFound] = useState<Result<LandingPage | null>>()
  const isNamed = 'uri' in params
  const name = isNamed ? undefined : (params.routeParam?.[0] ?? '')

  useEffect(() => {
    if (name !== undefined && !found) void dispatch(fetchPromotionByUrl(name)).then(setFound)
  }, [dispatch, name, found])

  const isMissing = found?.status === 'success' && !found.data
  useEffect(() => {
    if (isMissing) void NavigationService.waitFor('navigate').then(openPromotions)
  }, [isMissing])

  const landingPage = found?.status === 'success' ? found.data : null
  return {
    page: isNamed ? params : landingPage && webPageOf(landingPage),
    reason: found?.status === 'failed' ? found.reason : undefined,
    retry: () => setFound(undefined),
  }
}
