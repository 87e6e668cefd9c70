import { ask } from '@/core/http/ask'
import { isNamed, readList, requireData, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import type { Named } from '@/core/types'

/** Loads the buildings in which a viewing can be requested. */
export const requestBuildingList = (): AppThunk<Promise<Result<Named[]>>> => async dispatch =>
  readList(requireData(await dispatch(ask<Named[]>('app', 'buildings'))), isNamed)
