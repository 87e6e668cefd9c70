import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { pageOf } from '@/core/links/link'
import { firebase } from '@/platform/firebase'
import { WebView } from '@/platform/webView'
import type { PageState } from '@/platform/webView/types'

import { SETTLED_AFTER } from './gateway'

const isEnd = (address: string) =>
  /[/]token[/]rba[/]callback|[/]result-completion/.test(pageOf(address)?.pathname ?? '')

interface BankConfirmationProps {
  title?: string
  address: string
  /** Closes the page. */
  close: () => void
  /** Replaces the way back. */
  onBack?: () => void
  /** Runs when the page closes, and tells whether the bank has finished. */
  onLeave?: (isDone: boolean) => void
}

/** The bank's own page, which closes by itself when the bank is done. */
export function BankConfirmation({ title = '', address, close, onBack, onLeave }: BankConfirmationProps) {
  const [isDone, setIsDone] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const page = pageOf(address)

  // A guest who goes back before the page closes by itself has paid all the same.
  const leave = useEffectEvent(() => {
    clearTimeout(timer.current)
    onLeave?.(isDone)
  })
  useEffect(() => {
    firebase.analytics().logEvent('view_webview', { components: 'VeritransWebView' })
    return () => leave()
  }, [])

  function follow({ url, loading }: PageState) {
    if (loading || url === address || !isEnd(url)) return
    setIsDone(true)
    clearTimeout(timer.current)
    timer.current = setTimeout(close, SETTLED_AFTER)
  }

  return (
    <RumoraScreen
      header={<RumoraHeader title={title} renderLeftItem={() => <RumoraNavigationButton onPress={onBack} />} />}
      isBusy={isDone}
    >
      {page && <WebView address={page.href} title={title} onNavigate={follow} />}
    </RumoraScreen>
  )
}
