import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraNavigationButton } from '@/components/RumoraNavigationButton'
import { RumoraScreen } from '@/components/RumoraScreen'
import { pageOf } from '@/core/link'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { firebase } from '@/platform/firebase'
import { WebView } from '@/platform/webView'
import type { PageState } from '@/platform/webView/types'

import type { BankPage } from '../routes'
import { CardPaymentResult } from './CardPaymentResult'
import { SETTLED_AFTER } from './gateway'

const isEnd = (address: string) =>
  /[/]token[/]rba[/]callback|[/]result-completion/.test(pageOf(address)?.pathname ?? '')

/**
 * The bank's page on which the guest confirms a card payment. Without an address, it shows the result of the payment.
 */
export default function VeritransWebView({ route }: ScreenProps<'veritransWebView'>) {
  const { title, bidGenId, bank } = route.params
  return bank ? (
    <BankQuestion title={title} bank={bank} routeKey={route.key} />
  ) : (
    <CardPaymentResult title={title} bidGenId={bidGenId} />
  )
}

interface BankQuestionProps {
  title: string
  bank: BankPage
  routeKey: string
}

function BankQuestion({ title, bank, routeKey }: BankQuestionProps) {
  const { webViewURL, handleNavigationStateChange, onClose } = bank
  const [isDone, setIsDone] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const page = pageOf(webViewURL)

  // The guest may have paid even when he leaves the page early.
  const leave = useEffectEvent(() => {
    clearTimeout(timer.current)
    if (isDone) handleNavigationStateChange()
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
    timer.current = setTimeout(() => NavigationService.close(routeKey), SETTLED_AFTER)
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
