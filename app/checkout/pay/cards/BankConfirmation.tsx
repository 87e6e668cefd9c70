import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { pageOf } from '@/core/links/link'
import { firebase } from '@/platform/firebase'
import { WebView } from '@/platform/webView'
import type { PageState } from '@/platform/webView/types'

import { SETTLED_AFTER } from '../../cardGateway'

/** Whether the bank's page has led the guest back to the gateway, which means that the guest has finished. */
const isFinalPage = (url: string) => /[/]token[/]rba[/]callback|[/]result-completion/.test(pageOf(url)?.pathname ?? '')

interface BankConfirmationProps {
  title?: string
  url: string
  close: () => void
  /** Called instead of closing the screen when the guest goes back. */
  onBack?: () => void
  /** Called when the screen closes. `isDone` tells whether the guest has finished on the bank's page. */
  onLeave?: (isDone: boolean) => void
}

/** Shows the web page on which the bank confirms a card payment, and closes it when the guest has finished. */
export function BankConfirmation({ title = '', url, close, onBack, onLeave }: BankConfirmationProps) {
  const [isDone, setIsDone] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const page = pageOf(url)

  // Runs on every unmount, because the guest may go back before the screen closes by itself.
  const leave = useEffectEvent(() => {
    clearTimeout(timer.current)
    onLeave?.(isDone)
  })
  useEffect(() => {
    firebase.analytics().logEvent('view_webview', { components: 'VeritransWebView' })
    return () => leave()
  }, [])

  function follow({ url: shownUrl, loading }: PageState) {
    if (loading || shownUrl === url || !isFinalPage(shownUrl)) return
    setIsDone(true)
    clearTimeout(timer.current)
    timer.current = setTimeout(close, SETTLED_AFTER)
  }

  return (
    <RumoraScreen
      header={<RumoraHeader title={title} renderLeftItem={() => <RumoraNavigationButton onPress={onBack} />} />}
      isBusy={isDone}
    >
      {page && <WebView url={page.href} title={title} onNavigate={follow} />}
    </RumoraScreen>
  )
}
