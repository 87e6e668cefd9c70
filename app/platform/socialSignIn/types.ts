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
 * Lets the user choose an account at the provider. Undefined when the user closes it. Must be called directly by a
 * press, or else browsers block the window. `onReturn` is called when the user returns to the app while the window is
 * open.
 */
export type SignInWith = (provider: Provider, onReturn?: () => void) => Promise<Identity | undefined>
