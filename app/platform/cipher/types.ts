/** Encrypts texts with a key that never leaves the device. */
export interface Cipher {
  seal(text: string): Promise<string>
  /** Decrypts a text. Rejects if it was encrypted with another key. */
  open(sealed: string): Promise<string>
}

/** Rejects if the device cannot store a key. */
export type CreateCipher = () => Promise<Cipher>

/** Encrypts with AES-256-CBC, for data that a backend decrypts. */
export type EncryptCbc = (key: Uint8Array, iv: Uint8Array, text: string) => Promise<Uint8Array>
