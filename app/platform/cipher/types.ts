/** Encrypts texts with a key that never leaves the device. */
export interface Cipher {
  seal(text: string): Promise<string>
  /** Fails for a text that was sealed with another key. */
  open(sealed: string): Promise<string>
}

/** Fails when the device keeps no key for the app. */
export type CreateCipher = () => Promise<Cipher>
