import { useDeferredValue, useState } from 'react'

import { AutocompleteHeader } from '@/components/fields/AutocompleteHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { dismissKeyboard } from '@/platform/keyboard'
import { DestinationList } from '@/search/shared/DestinationList'
import { NearMeRow } from '@/search/shared/NearMeRow'
import { useDestinationChoice } from '@/search/shared/useDestinationChoice'

import { getLocations } from '../referenceActions'
import { getLocationList } from '../selectors'
import { findPlaces } from './findPlaces'

/** A destination picker that searches the places in the store. */
export default function BuySellAutocompleteModal({ route: { params } }: ScreenProps<'buySellAutocompleteModal'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { cancelLookUp, ...choice } = useDestinationChoice(params)
  const places = useAppSelector(getLocationList)
  const { isLoadingLocationList, locationListError } = useAppSelector(state => state.buySellReducer)

  // Undefined until the user types. The initial keyword is shown in the field, but not searched for.
  const [typed, setTyped] = useState<string>()
  const keyword = typed ?? params.keyword
  // Deferred, so that filtering the list does not slow down typing.
  const searched = useDeferredValue(typed ?? '')
  const isOpened = useDeferredValue(true, false)
  const found = isOpened ? findPlaces(places, searched) : []
  const entries = found.flatMap((place, index) =>
    place.category === found[index - 1]?.category ? [place] : [place.category, place],
  )

  function changeKeyword(text: string) {
    cancelLookUp()
    setTyped(text)
  }

  function close() {
    dismissKeyboard()
    NavigationService.goBack()
  }

  const header = (
    <AutocompleteHeader
      autoFocus
      selectTextOnFocus={typed === undefined}
      keyword={keyword}
      placeholder={t('searchBox.acPlaceholder')}
      onChangeKeyword={changeKeyword}
      onClearKeyword={() => changeKeyword('')}
      onClose={close}
    />
  )
  const isListed = places.length > 0
  const picker = {
    ...choice,
    keyword,
    isWaiting: !isOpened || (!isListed && isLoadingLocationList),
    error: isListed ? null : locationListError,
    retry: () => dispatch(getLocations()),
  }
  return (
    <RumoraScreen header={header}>
      {keyword === '' && <NearMeRow isFindingMe={choice.isFindingMe} onPress={choice.selectNearMe} />}
      {(searched.trim() !== '' || entries.length > 0 || picker.isWaiting || picker.error !== null) && (
        <DestinationList picker={picker} entries={entries} isForSale />
      )}
    </RumoraScreen>
  )
}
