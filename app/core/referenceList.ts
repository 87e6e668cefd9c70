import type { Result } from './result'
import { storage } from './storage'

/**
 * A list that seldom changes: taken from the storage while it is current, else fetched and kept.
 * When it cannot be fetched, an old copy is better than none.
 */
export async function loadReferenceList<Item>(
  storageKey: string,
  isExpired: boolean,
  fetchList: () => Promise<Result<Item[]>>,
): Promise<Item[]> {
  const stored = await storage.getMap<Item[]>(storageKey).catch(() => null)
  const kept = Array.isArray(stored) ? stored : undefined
  if (kept && !isExpired) return kept
  const result = await fetchList()
  if (result.status === 'failed') return kept ?? []
  await storage.setMap(storageKey, result.data).catch(() => undefined)
  return result.data
}
