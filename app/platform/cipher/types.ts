/** Encrypts texts with a key that never leaves the device. */
export interface Cipher {
  seal(text: string): Promise<string>
  /** Fails for a text that was sealed with another key. */
  open(sealed: string): Promise<string>
}

/** Fails when the device keeps no key for the app. */
export type CreateCipher = () => Promise<Cipher>

/** AES-256-CBC, for what a backend has to read. */
export type EncryptCbc = (key: Uint8Array, iv: Uint8Array, text: string) => Promise<Uint8Array>
