/** Encrypts texts with a key that never leaves the device. */
export interface Cipher {
  seal(text: string): Promise<string>
  /** Decrypts a text. Fails when another key was used. */
  open(sealed: string): Promise<string>
}

/** Fails when the device keeps no key for the app. */
export type CreateCipher = () => Promise<Cipher>

/** Encrypts with AES-256-CBC, for data that a backend decrypts. */
export type EncryptCbc = (key: Uint8Array, iv: Uint8Array, text: string) => Promise<Uint8Array>
