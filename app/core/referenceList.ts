import { pickUsable, readList, requireData, type Result } from './result'
import { storage } from './storage'

/**
 * A list that seldom changes: taken from the storage while it is current, else fetched and kept.
 * When it cannot be fetched, an old copy is better than none.
 */
export async function loadReferenceList<Item extends { _id: string }>(
  storageKey: string,
  isExpired: boolean,
  fetchList: () => Promise<Result<Item[]>>,
): Promise<Item[]> {
  const stored = await storage.getMap<Item[]>(storageKey).catch(() => null)
  const kept = Array.isArray(stored) ? pickUsable<Item>(stored, ({ _id }) => Boolean(_id)) : undefined
  if (kept && !isExpired) return kept
  const result = readList(requireData(await fetchList()))
  if (result.status === 'failed') return kept ?? []
  await storage.setMap(storageKey, result.data).catch(() => undefined)
  return result.data
}
