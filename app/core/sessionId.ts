import { STORAGE_KEY } from './constants'
import { storage } from './storage'
import { makeUuid } from './uuid'

let pending: Promise<string> | undefined
/** Serves this run also when the storage refuses it. */
let made: string | undefined

/** The id of the app's session. Whoever asks while it is being made gets the same one. */
export function getSessionId(): Promise<string> {
  pending ??= readOrMake().finally(() => (pending = undefined))
  return pending
}

async function readOrMake(): Promise<string> {
  const kept = await storage.getString(STORAGE_KEY.SES_ID).catch(() => null)
  return kept ?? keep(made ?? makeUuid())
}

export const renewSessionId = (): Promise<string> => keep(makeUuid())

async function keep(id: string): Promise<string> {
  made = id
  await storage.setString(STORAGE_KEY.SES_ID, id).catch(() => undefined)
  return id
}
