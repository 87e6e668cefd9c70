import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'

import { WebView } from '../webView'
import { requestIdentity } from './request'
import type { SignInWith } from './types'

const names = { google: 'Google', facebook: 'Facebook', apple: 'Apple' }

export const signInWith: SignInWith = provider => {
  const { page, identityIn } = requestIdentity(provider)
  return new Promise(resolve => {
    function receive(text: string, sender: string) {
      const identity = identityIn(text, sender)
      if (!identity) return
      resolve(identity)
      RumoraSwipeModal.hide()
    }
    RumoraSwipeModal.show({
      title: names[provider],
      useNewCustomHeader: true,
      style: { height: '80%' },
      content: <WebView address={page} onNavigate={() => undefined} onMessage={receive} />,
      onClose: () => resolve(undefined),
    })
  })
}
