import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useLocale, type Locale } from '@/core/texts/i18n'
import { engagement } from '@/platform/engagement'
import { Picture } from '@/platform/picture'
import type { HomeCityGroup } from '@/property/types'

import { CardRow } from '../lists/CardRow'
import { CityTabs } from '../lists/CityTabs'
import { HomeSection } from '../lists/HomeSection'
import { SeeMoreTile } from '../lists/SeeMoreTile'
import type { HomeList } from '../lists/useHomeList'
import { DealCard, dealCardHeights } from './DealCard'
import { dealUrl, deals, openCampaign, openDeal, type DealKey } from './deals'

interface DealSectionProps {
  name: DealKey
  kind: keyof typeof dealCardHeights
  list: HomeList<HomeCityGroup>
  title: string
  subtitle?: string
  /** Replaces the subtitle. */
  aside?: ReactNode
  /** A picture with the name of the deal, shown before the first card. */
  titlePictures: Record<Locale, number>
  background: ViewStyle
}

const SPACE_AROUND_DEALS = 85

/** A section of homes that are cheaper for a limited time, with a tab for each city. */
export function DealSection({ name, kind, list, titlePictures, background, ...heading }: DealSectionProps) {
  const dispatch = useAppDispatch()
  const searchedDay = useAppSelector(state => state.searchReducer.searchList.checkInDate)
  const titlePicture = titlePictures[useLocale()]
  const height = dealCardHeights[kind]
  return (
    <HomeSection
      {...heading}
      name={name}
      list={list}
      height={height + SPACE_AROUND_DEALS}
      onSeeAll={() => openCampaign(name, 'see_all')}
    >
      <View style={[styles.band, background]}>
        <CityTabs
          name={name}
          groups={list.items}
          onChange={city => engagement.trackEvent(`${deals[name].event}_${city}`)}
        >
          {({ hotels }) => (
            <CardRow
              items={hotels}
              header={<Picture source={titlePicture} contentFit="contain" style={{ width: 140, height }} />}
              renderCard={(home, place) => (
                <DealCard
                  kind={kind}
                  accommodation={home}
                  handleItemPressed={() => dispatch(openDeal(name, home, place))}
                  url={dealUrl(name, home, searchedDay)}
                  accessibilityLabel={`${name}-card-${home._id}`}
                />
              )}
              footer={<SeeMoreTile name={name} height={height} onPress={() => openCampaign(name, 'see_more')} />}
            />
          )}
        </CityTabs>
      </View>
    </HomeSection>
  )
}

const styles = StyleSheet.create({
  band: { paddingTop: Layout.tinyMargin },
})
