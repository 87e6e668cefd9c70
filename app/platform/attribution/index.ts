import { request } from '@/core/http/httpClient'

import { report, trackingUrl } from '../reports'

const service = request(trackingUrl)

/** The attribution service, which finds out which ad campaign led to the installation. */
export const attribution = {
  initialize: (settings: { devKey: string; appId: string; isDebug: boolean }) =>
    report('attribution', 'initialized', settings),

  /** Sets the signed-in user. After a sign-out, the id and the e-mail address are empty strings. */
  setUser: (user: { customerUserId: string; emails: string[] }) => report('attribution', 'user', user),

  /** Sends the push token, with which the service can detect that the app was uninstalled. */
  setUninstallToken: (token: string) => report('attribution', 'uninstall_token', { token }),

  /** Returns the service's id for this installation, or undefined if the request fails. */
  async getId(): Promise<string | undefined> {
    const { data: body } = await service.get<{ uid?: string }>('install/id')
    return body?.uid || undefined
  },
}
