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

/** The keyword, its destinations and the choice of one, for both designs of the picker. */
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
    /** The props of the text field. */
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

  // The given keyword only fills the field and is replaced by typing.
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

  // Whether the store holds other destinations by now: the app reloads the default list when it returns to the front,
  // and a picker above this one loads its own.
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
    /** The destinations for the keyword. While they load, the former ones. */
    locations: isListed ? locations : [],
    /**
     * Whether these are the destinations without a keyword, which are shown together with the homes that were viewed
     * last.
     */
    isDefault: isListed && answered.trim() === '',
    recent,
    isWaiting: !isOpened || (isWaiting && !isListed),
    error: isListed ? null : error,
    retry: () => dispatch(getLocations(wanted)),
  }
}
