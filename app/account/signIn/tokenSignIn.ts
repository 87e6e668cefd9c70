import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { checkPassword } from '@/platform/passwordCheck'

import { refusalText, says } from '../replies'
import { requestLoginSSO } from './signInActions'

/** Signs in with a password that the hosted sign-in checks, not the backend, and says what went wrong. Gives whether the user is in. */
export const signInByToken =
  ({ email, password }: { email: string; password: string }): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const checked = await checkPassword({ email: email.trim(), password })
    if (checked.status === 'failed') {
      DropdownHolder.alert('warn', '', checked.reason)
      return false
    }
    const { errorMessage, failedLoginAttempt } = await dispatch(requestLoginSSO({ jwtToken: checked.data.token }))
    if (!errorMessage) return true
    const isCounted = failedLoginAttempt > 0 && says(errorMessage, 'Wrong email or password')
    const text = isCounted
      ? i18n.t('login.error.failedLoginAttempt', { attempt: failedLoginAttempt })
      : refusalText(errorMessage)
    DropdownHolder.alert('warn', '', text)
    return false
  }
