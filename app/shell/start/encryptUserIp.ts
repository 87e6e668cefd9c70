import { md5 } from '@noble/hashes/legacy.js'
import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js'

import { envConfig } from '@/core/environment'
import { encryptCbc } from '@/platform/cipher'
import { randomBytes } from '@/platform/random'

/**
 * Encrypts an IPv4 address as the backend expects it: AES-256-CBC with a passphrase, in OpenSSL's salted format, as
 * Base64.
 */
export async function encryptUserIp(address: string): Promise<string> {
  const salt = randomBytes(8)
  const [key, iv] = deriveKey(utf8ToBytes(envConfig.IP_SALT), salt)
  const sealed = await encryptCbc(key, iv, address)
  return btoa(String.fromCharCode(...concatBytes(utf8ToBytes('Salted__'), salt, sealed)))
}

/** OpenSSL's `EVP_BytesToKey` with one round of MD5. */
function deriveKey(passPhrase: Uint8Array, salt: Uint8Array): [key: Uint8Array, iv: Uint8Array] {
  const first = md5(concatBytes(passPhrase, salt))
  const second = md5(concatBytes(first, passPhrase, salt))
  const third = md5(concatBytes(second, passPhrase, salt))
  return [concatBytes(first, second), third]
}
