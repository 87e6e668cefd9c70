import type { ComponentType } from 'react'

interface CaptchaChallengeProps {
  size: 'normal' | 'compact'
  /** Gets the token by which a backend sees that the challenge was solved. */
  onSolve: (token: string) => void
}

/** The human check of the captcha service. Failures and timeouts are handled on its own page. */
export type CaptchaChallenge = ComponentType<CaptchaChallengeProps>
