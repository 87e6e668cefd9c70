import { requestIdentity } from './request'
import type { Identity, SignInWith } from './types'

/** How often to check whether the pop-up was closed, in milliseconds. */
const CLOSED_CHECK = 500

export const signInWith: SignInWith = (provider, onReturn) => {
  const { page, identityIn } = requestIdentity(provider)
  const popUp = open(page, 'sign-in', 'popup,width=430,height=640')
  if (!popUp) return Promise.resolve(undefined)

  return new Promise(resolve => {
    function end(identity?: Identity) {
      removeEventListener('message', listen)
      if (onReturn) removeEventListener('focus', onReturn)
      clearInterval(timer)
      resolve(identity)
    }
    function listen({ source, origin, data }: MessageEvent<unknown>) {
      const identity = source === popUp ? identityIn(data, origin) : undefined
      if (identity) end(identity)
    }
    // Browsers have no event for a closed pop-up. Its last message may arrive shortly after it has closed.
    const timer = setInterval(() => popUp.closed && setTimeout(end, CLOSED_CHECK), CLOSED_CHECK)
    addEventListener('message', listen)
    if (onReturn) addEventListener('focus', onReturn)
  })
}
