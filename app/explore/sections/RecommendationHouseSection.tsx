import { useTexts } from '@/core/texts/i18n'
import { fetchHandpickedHouseAccommodations } from '@/property/actions'
import { getHandpickedHouseAccommodations } from '@/property/selectors'

import { RecommendedHomes } from '../lists/RecommendedHomes'
import { useHomeList } from '../lists/useHomeList'

export default function RecommendationHouseSection() {
  const t = useTexts()
  const list = useHomeList({
    select: getHandpickedHouseAccommodations,
    load: fetchHandpickedHouseAccommodations,
    isLoading: state => state.accommodationReducer.isLoadingHandpickedHouseAccommodation,
    reason: state => state.accommodationReducer.handpickedHouseAccommodationError,
  })
  return (
    <RecommendedHomes
      name="recommendationHouse"
      title={t('explore.handpickedHouseTitle')}
      list={list}
      event="hp_recommend_house_section"
      type="recommended_house"
    />
  )
}
