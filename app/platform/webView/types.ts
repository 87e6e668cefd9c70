import type { ComponentType, Ref } from 'react'

export interface PageState {
  url: string
  /** Whether the page is still loading. */
  loading: boolean
  /** Whether `goBack` has a page to go to. In the browser its own back button steps back inside the page. */
  canGoBack: boolean
}

interface WebViewProps {
  address: string
  title?: string
  /** Called with every page that is opened, some of them more than once. */
  onNavigate?: (state: PageState) => void
  /** Called once for each page that is loaded, of any site. */
  onPage?: () => void
  /** `sender` is the address, or just the origin, of the page that has posted it. */
  onMessage?: (text: string, sender: string) => void
  ref?: Ref<{ goBack: () => void }>
}

/** Shows a web page. Its links are checked like all addresses from outside. */
export type WebView = ComponentType<WebViewProps>
