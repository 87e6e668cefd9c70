import type { ComponentProps } from 'react'

import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { firebase } from '@/platform/firebase'
import { WebView } from '@/platform/webView'

interface SitePageProps extends Pick<ComponentProps<typeof RumoraHeader>, 'renderLeftItem' | 'renderRightItem'> {
  title: string
  url: string
  /** The name of the screen in analytics events. */
  name: string
  /** Called with the URL of each page that opens, sometimes more than once. */
  onOpen?: (url: string) => void
}

/** Shows a page of the brand's website below the app's header. */
export function SitePage({ title, url, name, onOpen, ...header }: SitePageProps) {
  return (
    <RumoraScreen header={<RumoraHeader title={title} {...header} />}>
      <WebView
        url={url}
        title={title}
        onNavigate={({ url }) => onOpen?.(url)}
        onPage={() => firebase.analytics().logEvent('view_webview', { components: name })}
      />
    </RumoraScreen>
  )
}
