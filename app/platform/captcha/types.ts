import type { ComponentType } from 'react'

interface CaptchaChallengeProps {
  size: 'normal' | 'compact'
  /** Gets the token by which a backend sees that the challenge was solved. */
  onSolve: (token: string) => void
}

/** The human check of the captcha service. What fails or expires in it is started anew in it. */
export type CaptchaChallenge = ComponentType<CaptchaChallengeProps>
