import { useIsFocused } from '@react-navigation/native'
import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react'

import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { dismissKeyboard } from '@/platform/keyboard'

import { getLocations } from '../actions'
import type { SearchRoutes } from '../routes'
import { fetchRecentProps, getRecentProperties } from '../shared/recentHomes'
import { useDestinationChoice } from '../shared/useDestinationChoice'

const MAX_RECENT = 3

type PickerParams = SearchRoutes['newAutocompleteModal']

/** The state of a destination picker: the keyword, the suggestions and the selection. */
export function useDestinationPicker(params: PickerParams) {
  const t = useTexts()
  const { keyword, hasTyped, type, ...suggestions } = useSuggestions(params)
  const { cancelLookUp, ...choice } = useDestinationChoice(params)

  function changeKeyword(text: string) {
    cancelLookUp()
    type(text)
  }

  return {
    ...suggestions,
    ...choice,
    keyword,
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

function useSuggestions({ keyword: given, stayDurationType }: PickerParams) {
  const dispatch = useAppDispatch()
  const isOpened = useDeferredValue(true, false)
  const isFocused = useIsFocused()

  // Undefined until the user types. The initial keyword is shown in the field, but not searched for.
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

  // Whether the store has the destinations for another keyword, because a second picker was open or the app has
  // returned to the foreground.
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
    /** The destinations for the keyword. While they are loading, the previous destinations. */
    locations: isListed ? locations : [],
    /** Whether `locations` are the default destinations, which are shown until the user types. */
    isDefault: isListed && answered.trim() === '',
    recent,
    isWaiting: !isOpened || (isWaiting && !isListed),
    error: isListed ? null : error,
    retry: () => dispatch(getLocations(wanted)),
  }
}
