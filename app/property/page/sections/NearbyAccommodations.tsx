import { useEffect } from 'react'

import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import type { HomeCard } from '@/homes/types'
import { homeUrl } from '@/search/shared/homeUrl'

import { fetchNearbyAccommodations } from '../../record/requests'
import { getAccommodationData, getNearbyAccommodations } from '../../selectors'
import { PropertyStrip } from '../../shared/PropertyStrip'
import { logHeart, logOnPage } from '../pageEvents'

interface NearbyAccommodationsProps {
  /** The `genId` of the selected home. Missing until its record has loaded. */
  genId?: string
  handlePropertyPress: (home: HomeCard) => void
}

/** A row of other homes near the selected one. */
export function NearbyAccommodations({ genId, handlePropertyPress }: NearbyAccommodationsProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const homes = useAppSelector(getNearbyAccommodations)
  const search = useAppSelector(state => state.searchReducer.search)
  const displayPrice = useAppSelector(state => getAccommodationData(state).data?.displayPriceText)

  useEffect(() => {
    if (genId) void dispatch(fetchNearbyAccommodations())
  }, [dispatch, genId])

  if (homes.length === 0) return null

  function open(home: HomeCard) {
    dispatch(
      logOnPage('click_other_recommended_accommodation', {
        displayPrice,
        selected_property_name: home.name,
        selected_gen_id: home.genId,
        selected_price: home.price.convertedFinalPrice,
      }),
    )
    handlePropertyPress(home)
  }

  return (
    <PropertyStrip
      title={t('propPage.nearbyAccommodations')}
      properties={homes.map(home => (home.record.hasLocation === false ? { ...home, distance: null } : home))}
      label="nearby"
      search={search}
      onPress={open}
      onHeart={home => dispatch(logHeart({ ...home, price: home.price.convertedFinalPrice }))}
      urlOf={home => homeUrl(home, search)}
    />
  )
}
