import { useState, type ReactNode } from 'react'
import { Animated } from 'react-native'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraScreen } from '@/components/RumoraScreen'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'

import { NearbyAccommodations } from '../page/laterSections'
import { openPageGallery } from '../page/openFromPage'
import { PageFailure } from '../page/PageFailure'
import { PageSections } from '../page/PageSections'
import { openRelatedProperty } from '../page/relatedPages'
import { useOpenPage } from '../page/useOpenPage'
import { fetchAccommodationReview, fetchAccommodationRoomAvailability } from '../record/requests'
import { getAccommodationData } from '../selectors'
import { CoverImageFunc } from './CoverImageFunc'
import type { PropertyPageProps } from './OwnPage'
import { ShareButton } from './ShareButton'
import { useShareHome } from './useShareHome'

interface HotelFrameProps extends PropertyPageProps {
  isBusy: boolean
  sections: ReactNode[]
}

/**
 * The page of a partner hotel. It has the parts that the pages of all homes share: the photos, the header buttons and
 * the nearby homes.
 */
export function HotelFrame({ own, params, routeKey, isBusy, sections }: HotelFrameProps) {
  const dispatch = useAppDispatch()
  const { leave, hasEarlier, retry } = useOpenPage(own, params, routeKey, true)
  const { data, rooms } = useAppSelector(getAccommodationData)
  const error = useAppSelector(state => state.accommodationReducer.accommodationDataError)
  const [scrollY] = useState(() => new Animated.Value(0))
  const search = useAppSelector(state => state.searchReducer.search)
  const { isSharing, shareHome } = useShareHome(search)

  async function tryAgain() {
    if (!(await retry())) return
    void dispatch(fetchAccommodationReview())
    void dispatch(fetchAccommodationRoomAvailability())
  }

  if (error !== null && !data) return <PageFailure reason={error} onLeave={leave} onRetry={tryAgain} />

  return (
    <RumoraScreen extendsToBottom isBusy={isBusy || isSharing}>
      <CoverImageFunc
        title={data?.name ?? ''}
        genId={data?.genId}
        convertedPrice={rooms[0]?.convertedDirectBookPrice}
        displayPrice={data?.displayPriceText}
        images={data?.images}
        photo360enabled={data?.photo360enabled}
        photo360={data?.photo360}
        firstPaintImages={params.accommodationDataFromList?.galleryImage}
        isLoading={!data}
        scrollY={scrollY}
        handleShowImageGallery={screenName => dispatch(openPageGallery(screenName))}
        renderLeftItem={hasEarlier ? () => <RumoraNavigationButton onPress={leave} /> : undefined}
        renderRightItem={() => <ShareButton onPress={() => data && shareHome(data)} />}
      />
      <PageSections
        scrollY={scrollY}
        isLocked={!data}
        eagerCount={sections.length}
        sections={[
          ...sections,
          <NearbyAccommodations
            key="homes"
            genId={data?.genId}
            handlePropertyPress={home => dispatch(openRelatedProperty(home, params))}
          />,
        ]}
      />
    </RumoraScreen>
  )
}
