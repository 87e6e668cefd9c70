import { useTexts } from '@/core/texts/i18n'
import { fetchHandpickedAccommodations } from '@/property/actions'
import { getHandpickedAccommodations } from '@/property/selectors'

import { RecommendedHomes } from '../lists/RecommendedHomes'
import { useHomeList } from '../lists/useHomeList'

export default function RecommendationSection() {
  const t = useTexts()
  const list = useHomeList({
    select: getHandpickedAccommodations,
    load: fetchHandpickedAccommodations,
    isLoading: state => state.accommodationReducer.isLoadingHandpickedAccommodation,
    reason: state => state.accommodationReducer.handpickedAccommodationError,
  })
  return (
    <RecommendedHomes
      name="recommendation"
      title={t('explore.handpickedTitle')}
      list={list}
      event="hp_recommend_apt_section"
      type="recommended_apt"
    />
  )
}
