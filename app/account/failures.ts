import { isLost } from '@/core/http/ask'
import type { Result } from '@/core/http/result'
import { i18n } from '@/core/texts/i18n'

/** The reason of a failure. When no answer has come, it asks the user to contact customer service. */
export const failureText = (failure: Extract<Result<unknown>, { status: 'failed' }>) =>
  isLost(failure) ? i18n.t('alert.errorOccurred.checkConnection') : failure.reason

/** Whether a reason is this sentence, in upper or lower case. Text in brackets after it does not count. */
export const says = (reason: string, sentence: string) =>
  reason
    .replace(/\([^()]*\)\s*$/, '')
    .trim()
    .toLowerCase() === sentence.toLowerCase()

/** The text for a refused sign-in. The backend gives its reasons in English only. */
export function refusalText(reason: string, attempt: number): string {
  if (says(reason, 'User is locked. Please use forgot password')) return i18n.t('login.error.userLocked')
  const isCounted = attempt > 0 && says(reason, 'Wrong email or password')
  return isCounted ? i18n.t('login.error.failedLoginAttempt', { attempt }) : reason
}
