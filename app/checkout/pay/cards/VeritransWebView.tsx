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

const isEnd = (address: string) =>
  /[/]token[/]rba[/]callback|[/]result-completion/.test(pageOf(address)?.pathname ?? '')

/** The page on which a bank asks whether the guest wants to pay. Says once when it is done. */
export default function VeritransWebView({ route }: ScreenProps<'veritransWebView'>) {
  const { title, webViewURL, handleNavigationStateChange, onClose } = route.params
  const [isDone, setIsDone] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isTold = useRef(false)
  const page = pageOf(webViewURL)

  const tell = useEffectEvent(() => {
    if (!isTold.current) handleNavigationStateChange()
    isTold.current = true
  })
  // Whoever goes back a moment too early has paid all the same.
  const leave = useEffectEvent(() => {
    clearTimeout(timer.current)
    if (isDone) tell()
    onClose?.()
  })
  useEffect(() => {
    firebase.analytics().logEvent('view_webview', { components: 'VeritransWebView' })
    return () => leave()
  }, [])

  function follow({ url, loading }: PageState) {
    if (loading || url === webViewURL || !isEnd(url)) return
    setIsDone(true)
    clearTimeout(timer.current)
    timer.current = setTimeout(() => NavigationService.close(route.key), PATIENCE)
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
