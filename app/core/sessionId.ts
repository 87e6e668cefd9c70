import { STORAGE_KEY } from './constants'
import { storage } from './storage'
import { makeUuid } from './uuid'

let pending: Promise<string> | undefined
/** The id when it could not be stored. The storage may then still have the id of a former user. */
let unkept: string | undefined

/** The id of the app's session. Parallel calls get the same one. */
export function getSessionId(): Promise<string> {
  pending ??= readOrMake().finally(() => (pending = undefined))
  return pending
}

async function readOrMake(): Promise<string> {
  const kept = unkept ? null : await storage.getString(STORAGE_KEY.SES_ID).catch(() => null)
  return kept ?? keep(unkept ?? makeUuid())
}

export const renewSessionId = (): Promise<string> => keep(makeUuid())

async function keep(id: string): Promise<string> {
  unkept = id
  await storage.setString(STORAGE_KEY.SES_ID, id).then(
    () => (unkept = undefined),
    () => undefined,
  )
  return id
}
