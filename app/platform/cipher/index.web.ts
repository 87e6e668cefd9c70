import type { CreateCipher, EncryptCbc } from './types'

export const encryptCbc: EncryptCbc = async (key, iv, text) => {
  const own = await crypto.subtle.importKey('raw', key.slice(), 'AES-CBC', false, ['encrypt'])
  const sealed = await crypto.subtle.encrypt({ name: 'AES-CBC', iv: iv.slice() }, own, new TextEncoder().encode(text))
  return new Uint8Array(sealed)
}

const DATABASE = 'rumora'
const STORE = 'keys'
const KEY_NAME = 'storage'
const NONCE_SIZE = 12

/** Encrypts with AES-GCM. The key is kept in IndexedDB, in a form that scripts can use but not read. */
export const createCipher: CreateCipher = async () => {
  const key = await loadKey()
  return {
    async seal(text) {
      const iv = crypto.getRandomValues(new Uint8Array(NONCE_SIZE))
      const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(text))
      return btoa(Array.from([...iv, ...new Uint8Array(sealed)], byte => String.fromCharCode(byte)).join(''))
    },
    async open(sealed) {
      const bytes = Uint8Array.from(atob(sealed), character => character.charCodeAt(0))
      const iv = bytes.slice(0, NONCE_SIZE)
      const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, bytes.slice(NONCE_SIZE))
      return new TextDecoder().decode(text)
    },
  }
}

async function loadKey(): Promise<CryptoKey> {
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
  const database = await resultOf(openDatabase())
  // Reads and writes in one transaction, so that two tabs get the same key.
  const keys = database.transaction(STORE, 'readwrite').objectStore(STORE)
  const kept = await resultOf(keys.get(KEY_NAME) as IDBRequest<CryptoKey | undefined>)
  if (kept) return kept
  await resultOf(keys.put(made, KEY_NAME))
  return made
}

function openDatabase() {
  const request = indexedDB.open(DATABASE)
  request.onupgradeneeded = () => request.result.createObjectStore(STORE)
  return request
}

const resultOf = <Value>(request: IDBRequest<Value>) =>
  new Promise<Value>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error ?? new Error('The database refuses'))
  })
