import { weakMapMemoize } from '@reduxjs/toolkit'

import type { FilterOption, Named } from '@/core/types'

import type { Facility, FacilityOption, FilterOptionList } from '../types'

const FIRST_OPTIONS = 10

export const toOptionList = <Option>(all: Option[]): FilterOptionList<Option> => ({
  all,
  prioritized: all.slice(0, FIRST_OPTIONS),
  hiddenCount: Math.max(0, all.length - FIRST_OPTIONS),
})

/** Turns records into options. Records without a name are left out. */
export const toOptions = (records: Named[]): FilterOption[] =>
  records.filter(({ name = '' }) => name.trim()).map(({ _id: id, name }) => ({ id, name }))

/** Turns facilities into options, with the highest priority first. */
export const facilityOptions = weakMapMemoize((facilities: Facility[]) =>
  toOptionList(
    facilities
      .filter(({ name = '' }) => name.trim())
      .map(({ _id: id, name, priority, favorite, image }): FacilityOption => ({
        id,
        name,
        priority,
        favorite,
        image: image?.c_smallUrl ?? null,
      }))
      .sort((one, other) => other.priority - one.priority),
  ),
)
