import type { ComponentType } from 'react'

interface CaptchaChallengeProps {
  size: 'normal' | 'compact'
  /** Called with the token that proves the solution to the backend. */
  onSolve: (token: string) => void
}

/** A captcha. The service's page handles failures and timeouts itself. */
export type CaptchaChallenge = ComponentType<CaptchaChallengeProps>
