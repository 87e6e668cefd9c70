export type Provider = 'google' | 'facebook' | 'apple'

/** The provider's data about the user, which the backend checks. */
export interface Identity {
  provider: Provider
  /** "" when the provider has given none. */
  token: string
  state: string
  /** Only from Apple, which tells the name once. */
  user?: { name?: Partial<Record<'firstName' | 'middleName' | 'lastName', string | null>> }
}

/**
 * Lets the user choose an account at the provider; nothing when it is closed without a choice. A browser opens it only
 * during a press, before anything is awaited. `onReturn` hears of a user who turns back to the app while the choice is open.
 */
export type SignInWith = (provider: Provider, onReturn?: () => void) => Promise<Identity | undefined>
