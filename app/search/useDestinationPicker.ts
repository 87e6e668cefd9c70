import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react'

import { DropdownHolder } from '@/components/DropdownHolder'
import { choose } from '@/components/screens/PickerScreen'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { useTexts } from '@/core/i18n'
import { LatestRun } from '@/core/latestRun'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/redux'
import { dismissKeyboard } from '@/platform/keyboard'
import { getPosition } from '@/platform/position'
import { fetchRecentProps } from '@/property/actions'
import { getRecentProperties } from '@/property/selectors'

import { getLocations } from './actions'
import { lookUpPlace } from './placeLookup'
import type { SearchRoutes } from './routes'
import type { SearchLocation } from './types'

const MAX_RECENT = 3

/** What both destination pickers know and do. */
export function useDestinationPicker(params: SearchRoutes['newAutocompleteModal']) {
  const { keyword: given, stayDurationType, onSelectLocation, dontGoBack } = params
  const t = useTexts()
  const dispatch = useAppDispatch()
  const isOpened = useDeferredValue(true, false)

  // A keyword that the opener gives only stands in the field, to be replaced.
  const [typed, setTyped] = useState<string>()
  const wanted = typed ?? ''

  const locations = useAppSelector(state => state.searchReducer.locationList)
  const answered = useAppSelector(state => state.searchReducer.locationListText)
  const isLoading = useAppSelector(state => state.searchReducer.isLoadingLocationList)
  const error = useAppSelector(state => state.searchReducer.locationListError)
  const recent = useAppSelector(getRecentProperties).data.slice(0, MAX_RECENT)

  const open = useEffectEvent(() => {
    void dispatch(fetchRecentProps(stayDurationType))
    void dispatch(getLocations())
  })
  useEffect(() => open(), [])

  // The app loads the default list again whenever it comes back to the front.
  const isReplaced = typed !== undefined && answered !== typed && !isLoading && error === null
  useEffect(() => {
    if (isReplaced) void dispatch(getLocations(typed))
  }, [dispatch, isReplaced, typed])

  const isWaiting = isLoading || isReplaced
  const isListed = locations.length > 0 && (answered === wanted || (isWaiting && error === null))

  function type(text: string) {
    cancelSearch()
    setTyped(text)
    void dispatch(getLocations(text))
  }

  const [search] = useState(() => new LatestRun())
  const [isSearching, setIsSearching] = useState(false)
  useEffect(() => () => search.cancel(), [search])

  function cancelSearch() {
    search.cancel()
    setIsSearching(false)
  }

  function handOver(location: SearchLocation) {
    if (!dontGoBack) choose(() => onSelectLocation(location))
    else if (NavigationService.canRun('navigate')) onSelectLocation(location)
  }

  /** Hands over what is found, unless the user has gone on meanwhile. */
  async function handOverFound(found: Promise<SearchLocation | undefined>, failure: string) {
    const signal = search.start()
    setIsSearching(true)
    const location = await found
    if (signal.aborted) return
    setIsSearching(false)
    if (location) handOver(location)
    else DropdownHolder.alert('error', failure)
  }

  async function findMe(): Promise<SearchLocation | undefined> {
    const position = await getPosition()
    if (!position) return undefined
    const { latitude, longitude } = position
    return { name: t('searchBox.nearYou'), category: 'others', latitude, longitude }
  }

  function select(location: SearchLocation) {
    dismissKeyboard()
    if (location.category === 'google') void handOverFound(lookUpPlace(location), DEFAULT_ERROR_MESSAGE)
    else handOver(location)
  }

  function selectNearMe() {
    dismissKeyboard()
    void handOverFound(findMe(), t('notif.errorGetLocation'))
  }

  function close() {
    dismissKeyboard()
    NavigationService.goBack()
  }

  const keyword = typed ?? given
  return {
    keyword,
    /** For the field to type into. */
    input: {
      autoFocus: true,
      selectTextOnFocus: typed === undefined,
      keyword,
      placeholder: t('searchBox.acPlaceholder'),
      onChangeKeyword: type,
      onClearKeyword: () => type(''),
    },
    /** Those for the keyword; while their request runs the ones before. */
    locations: isListed ? locations : [],
    /** Whether they are the default ones, beside which the recent ones stand. */
    isDefault: isListed && answered.trim() === '',
    recent,
    isWaiting: !isOpened || (isWaiting && !isListed),
    error: isListed ? null : error,
    retry: () => dispatch(getLocations(wanted)),
    /** Whether the place of a choice is being looked up. */
    isSearching,
    select,
    selectNearMe,
    close,
  }
}
