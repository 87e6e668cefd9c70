import { useIsFocused } from '@react-navigation/native'
import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { choose } from '@/components/screens/PickerScreen'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { useTexts } from '@/core/texts/i18n'
import { LatestRun } from '@/core/latestRun'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { dismissKeyboard } from '@/platform/keyboard'
import { getPosition } from '@/platform/position'
import { fetchRecentProps } from '@/property/actions'
import { getRecentProperties } from '@/property/selectors'

import { getLocations } from './actions'
import { lookUpPlace } from './placeLookup'
import type { SearchRoutes } from './routes'
import type { SearchLocation } from './types'

const MAX_RECENT = 3
const NEAR_ME = 'near me'

type Params = SearchRoutes['newAutocompleteModal']

/** What both destination pickers know and do. */
export function useDestinationPicker(params: Params) {
  const t = useTexts()
  const { keyword, hasTyped, type, ...suggestions } = useSuggestions(params)
  const { cancelLookUp, ...choice } = useChoice(params)

  function changeKeyword(text: string) {
    cancelLookUp()
    type(text)
  }

  return {
    ...suggestions,
    ...choice,
    keyword,
    /** What the field to type into takes. */
    input: {
      autoFocus: true,
      selectTextOnFocus: !hasTyped,
      keyword,
      placeholder: t('searchBox.acPlaceholder'),
      onChangeKeyword: changeKeyword,
      onClearKeyword: () => changeKeyword(''),
    },
    close: () => {
      dismissKeyboard()
      NavigationService.goBack()
    },
  }
}

function useSuggestions({ keyword: given, stayDurationType }: Params) {
  const dispatch = useAppDispatch()
  const isOpened = useDeferredValue(true, false)
  const isFocused = useIsFocused()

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

  // The app loads the default list again whenever it comes back to the front, and a picker over this one loads its own.
  const isReplaced = isOpened && isFocused && answered !== wanted && !isLoading && error === null
  useEffect(() => {
    if (isReplaced) void dispatch(getLocations(wanted))
  }, [dispatch, isReplaced, wanted])

  const isWaiting = isLoading || isReplaced
  const isListed = locations.length > 0 && (answered === wanted || (isWaiting && error === null))

  return {
    keyword: typed ?? given,
    hasTyped: typed !== undefined,
    type: (text: string) => {
      setTyped(text)
      void dispatch(getLocations(text))
    },
    /** The destinations for the keyword; while they are on their way, those before them. */
    locations: isListed ? locations : [],
    /** Whether these are the destinations for no keyword, beside which the homes viewed last stand. */
    isDefault: isListed && answered.trim() === '',
    recent,
    isWaiting: !isOpened || (isWaiting && !isListed),
    error: isListed ? null : error,
    retry: () => dispatch(getLocations(wanted)),
  }
}

function useChoice({ onSelectLocation, dontGoBack }: Params) {
  const t = useTexts()
  const [lookUp] = useState(() => new LatestRun())
  const [lookedUp, setLookedUp] = useState<string>()
  useEffect(() => () => lookUp.cancel(), [lookUp])

  function cancelLookUp() {
    lookUp.cancel()
    setLookedUp(undefined)
  }

  function handOver(location: SearchLocation) {
    if (!dontGoBack) choose(() => onSelectLocation(location))
    else if (NavigationService.canRun('navigate')) onSelectLocation(location)
  }

  /** Hands over what is found, unless the user has gone on meanwhile. */
  async function handOverFound(id = '', found: Promise<SearchLocation | undefined>, failure: string) {
    const signal = lookUp.start()
    setLookedUp(id)
    const location = await found
    if (signal.aborted) return
    setLookedUp(undefined)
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
    cancelLookUp()
    if (location.category === 'google') void handOverFound(location.id, lookUpPlace(location), DEFAULT_ERROR_MESSAGE)
    else handOver(location)
  }

  function selectNearMe() {
    dismissKeyboard()
    void handOverFound(NEAR_ME, findMe(), t('notif.errorGetLocation'))
  }

  return {
    select,
    selectNearMe,
    cancelLookUp,
    /** The id of the place whose position is asked for. */
    lookedUp,
    isFindingMe: lookedUp === NEAR_ME,
  }
}
