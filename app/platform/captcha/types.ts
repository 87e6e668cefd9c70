import type { ComponentType } from 'react'

interface CaptchaChallengeProps {
  size: 'normal' | 'compact'
  /** Called with the token that proves the solution to the backend. */
  onSolve: (token: string) => void
}

/** The human check of the captcha service. Failures and timeouts are handled on its own page. */
export type CaptchaChallenge = ComponentType<CaptchaChallengeProps>
