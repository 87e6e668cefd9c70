/*
 * Shows the page of the bank and watches its addresses for one that marks the end. Then the screen
 * turns busy, waits for PATIENCE, goes back and calls handleNavigationStateChange. The onClose of
 * the route is separate from this: it runs whenever the screen unmounts, finished or not.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraNavigationButton } from '@/components/RumoraNavigationButton'
import { RumoraScreen } from '@/components/RumoraScreen'
import { pageOf } from '@/core/link'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { firebase } from '@/platform/firebase'
import { WebView } from '@/platform/webView'
import type { PageState } from '@/platform/webView/types'

/** In milliseconds: so long the gateway takes to write down what the bank has said. */
const PATIENCE = 3000

/**
 * Either piece may stand anywhere in the address, so "/token/rba/callback/123" counts as an end.
 */
const isEnd = (address: string) => /[/]token[/]rba[/]callback|[/]result-completion/.test(address)

/** The page on which a bank asks whether the guest wants to pay. Says once when it is done. */
export default function VeritransWebView({ route }: ScreenProps<'veritransWebView'>) {
  const { title, webViewURL, handleNavigationStateChange, onClose } = route.params
  const [isDone, setIsDone] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const page = pageOf(webViewURL)

  const close = useEffectEvent(() => onClose?.())
  useEffect(() => {
    firebase.analytics().logEvent('view_webview', { components: 'VeritransWebView' })
    // Leaving during the pause clears the timer, so only onClose is called then.
    return () => {
      clearTimeout(timer.current)
      close()
    }
  }, [])

  function follow({ url, loading }: PageState) {
    if (loading || url === webViewURL || !isEnd(url)) return
    setIsDone(true)
    // A further end page starts the pause anew, which leaves one timer and one call of finish.
    clearTimeout(timer.current)
    timer.current = setTimeout(() => void finish(), PATIENCE)
  }

  // The screen goes back first, so a move made by the handler comes after that step and is not
  // undone by it.
  async function finish() {
    await NavigationService.waitFor('goBack')
    NavigationService.goBack()
    handleNavigationStateChange()
  }

  return (
    <RumoraScreen
      header={<RumoraHeader title={title} renderLeftItem={() => <RumoraNavigationButton />} />}
      isBusy={isDone}
    >
      {page && <WebView address={page.href} title={title} onNavigate={follow} />}
    </RumoraScreen>
  )
}
