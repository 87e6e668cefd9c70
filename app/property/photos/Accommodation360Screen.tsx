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

/** How long a spinner covers the view while its first image loads, in milliseconds. */
const SPINNER_TIME = 1000

/** Shows the 360° view of a home. To save memory, the view is removed while another screen covers it. */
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
        <WebView url={page.href} title={title} onNavigate={() => undefined} onMessage={() => undefined} />
      )}
      <LoadingOverlay isVisible={isLoading} />
    </RumoraScreen>
  )
}
