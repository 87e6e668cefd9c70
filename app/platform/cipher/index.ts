import { cbc, gcm } from '@noble/ciphers/aes.js'
import { bytesToHex, bytesToUtf8, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js'
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItemAsync, setItemAsync } from 'expo-secure-store'

import { randomBytes } from '../random'
import type { CreateCipher, EncryptCbc } from './types'

export const encryptCbc: EncryptCbc = (key, iv, text) => Promise.resolve(cbc(key, iv).encrypt(utf8ToBytes(text)))

const KEY_NAME = 'rumora.storage'
const NONCE_SIZE = 12

/** Encrypts with AES-GCM. The key is kept in the phone's secure storage. */
export const createCipher: CreateCipher = async () => {
  const key = hexToBytes((await getItemAsync(KEY_NAME)) ?? (await makeKey()))
  return {
    seal: text => {
      const nonce = randomBytes(NONCE_SIZE)
      return Promise.resolve(bytesToHex(nonce) + bytesToHex(gcm(key, nonce).encrypt(utf8ToBytes(text))))
    },
    open: async sealed => {
      const bytes = hexToBytes(sealed)
      const nonce = bytes.slice(0, NONCE_SIZE)
      return Promise.resolve(bytesToUtf8(gcm(key, nonce).decrypt(bytes.slice(NONCE_SIZE))))
    },
  }
}

async function makeKey(): Promise<string> {
  const key = bytesToHex(randomBytes(32))
  // The key must be readable on a locked iPhone, so that incoming calls can ring. It is not included in backups.
  await setItemAsync(KEY_NAME, key, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY })
  return key
}
