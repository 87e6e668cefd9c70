import { STORAGE_KEY } from './constants'
import { storage } from './storage'
import { makeUuid } from './uuid'

let pending: Promise<string> | undefined
/**
 * The id of the current session, if it could not be stored. It is used instead of the stored id, which may belong to a
 * previous user.
 */
let unstoredId: string | undefined

/** Returns the id of the app's session. Parallel calls get the same id. */
export function getSessionId(): Promise<string> {
  pending ??= readOrMake().finally(() => (pending = undefined))
  return pending
}

async function readOrMake(): Promise<string> {
  const kept = unstoredId ? null : await storage.getString(STORAGE_KEY.SES_ID).catch(() => null)
  return kept ?? keep(unstoredId ?? makeUuid())
}

export const renewSessionId = (): Promise<string> => keep(makeUuid())

async function keep(id: string): Promise<string> {
  unstoredId = id
  await storage.setString(STORAGE_KEY.SES_ID, id).then(
    () => (unstoredId = undefined),
    () => undefined,
  )
  return id
}
