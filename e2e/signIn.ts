import { expect, type Page } from '@playwright/test'

/** Stores the session of a user such as "ayu", so that the next page opens signed in. */
export async function signIn(page: Page, user: string) {
  const login = { email: `${user}@example.com`, password: 'rahasia123' }
  const response = await page.request.post('/api/users/login', { data: login })
  const { data } = (await response.json()) as { data: object }
  expect(data).toHaveProperty('key')
  // Opens a file with the app's origin, which gives access to the app's storage without starting the app.
  await page.goto('/environment.js')
  await page.evaluate(keepUser, JSON.stringify(data))
}

/** Stores the user in the format of the app's secure storage. Runs in the browser. */
async function keepUser(userData: string) {
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
  const database = await new Promise<IDBDatabase>(resolve => {
    const opening = indexedDB.open('rumora')
    opening.onupgradeneeded = () => opening.result.createObjectStore('keys').put(key, 'storage')
    opening.onsuccess = () => resolve(opening.result)
  })
  database.close()
  const iv = new Uint8Array(12)
  const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(userData))
  localStorage.setItem('secure:@KWE:USER_DATA', btoa(String.fromCharCode(...iv, ...new Uint8Array(sealed))))
}
