import { STORAGE_KEY } from './constants'
import { storage } from './storage'
import { makeUuid } from './uuid'

let pending: Promise<string> | undefined
/** What the storage has refused serves this run. */
let unkept: string | undefined

/** The id of the app's session. Whoever asks while it is being made gets the same one. */
export function getSessionId(): Promise<string> {
  pending ??= readOrMake().finally(() => (pending = undefined))
  return pending
}

async function readOrMake(): Promise<string> {
  const kept = await storage.getString(STORAGE_KEY.SES_ID).catch(() => null)
  return kept ?? unkept ?? renewSessionId()
}

export async function renewSessionId(): Promise<string> {
  const made = makeUuid()
  const isKept = await storage.setString(STORAGE_KEY.SES_ID, made).then(
    () => true,
    () => false,
  )
  unkept = isKept ? undefined : made
  return made
}
