import { pickUsable, readList, requireData, type Identified, type Result } from './http/result'
import type { AppThunk } from './state/redux'
import { getIsDataExpired } from './state/selectors'
import { storage } from './storage'

/** Loads a list that rarely changes. A stored copy is used while it is up to date, and also when the request fails. */
export const loadReferenceList =
  <Item extends Identified>(
    storageKey: string,
    request: AppThunk<Promise<Result<Item[] | undefined>>>,
  ): AppThunk<Promise<Item[]>> =>
  async (dispatch, getState) => {
    const stored = await storage.getMap<Item[]>(storageKey).catch(() => null)
    const kept = Array.isArray(stored) ? pickUsable<Item>(stored, ({ _id }) => Boolean(_id)) : undefined
    if (kept && !getIsDataExpired(getState().appReducer)) return kept
    const result = readList(requireData(await dispatch(request)))
    if (result.status === 'failed') return kept ?? []
    await storage.setMap(storageKey, result.data).catch(() => undefined)
    return result.data
  }
