import { createAppSelector } from '@/core/state/redux'
import type { RootState } from '@/core/state/rootState'

/** Creates a selector that picks the fields of `filter` from a slice with more fields. */
export function selectFilter<Filter extends object>(slice: (state: RootState) => Filter, filter: Filter) {
  const names = Object.keys(filter) as (keyof Filter)[]
  return createAppSelector(
    names.map(name => (state: RootState) => slice(state)[name]),
    (...values) => Object.fromEntries(names.map((name, index) => [name, values[index]])) as Filter,
  )
}
