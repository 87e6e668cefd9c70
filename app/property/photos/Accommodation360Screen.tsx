import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { pageOf } from '@/core/links/link'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { firebase } from '@/platform/firebase'
import { WebView } from '@/platform/webView'

/** Milliseconds for which a spinner covers the page, until it has drawn its first picture. */
const SPINNER_TIME = 1000

/** A 360° view of a property. It is removed while another screen covers it, to save memory. */
export default function Accommodation360Screen({ route }: ScreenProps<'accommodation360'>) {
  const { title, photo360 } = route.params
  const page = pageOf(photo360)
  const isFocused = useIsFocused()
  const [isLoading, setIsLoading] = useState(true)

  useEffect(() => {
    const timer = setTimeout(() => setIsLoading(false), SPINNER_TIME)
    return () => clearTimeout(timer)
  }, [])

  useEffect(() => {
    if (isFocused) firebase.analytics().logEvent('view_webview', { components: 'Accommodation360Screen' })
  }, [isFocused])

  return (
    <RumoraScreen
      header={
        <RumoraHeader
          title={title}
          renderLeftItem={() => <RumoraNavigationButton type="close" onPress={NavigationService.goBack} />}
        />
      }
    >
      {isFocused && page && (
        <WebView address={page.href} title={title} onNavigate={() => undefined} onMessage={() => undefined} />
      )}
      <LoadingOverlay isVisible={isLoading} />
    </RumoraScreen>
  )
}
