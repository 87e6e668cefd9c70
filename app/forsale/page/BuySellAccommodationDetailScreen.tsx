import { useState } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { FailureBoundary } from '@/components/FailureBoundary'
import { FailureView } from '@/components/FailureView'
import { Colors } from '@/components/looks/StyleConstants'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { sitePage } from '@/core/links/urls'
import type { ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import { CoverImageFunc } from '@/property/shared/CoverImageFunc'
import { noteScroll } from '@/property/shared/noteScroll'
import { SectionTabs } from '@/property/shared/SectionTabs'
import { CONTENT_TOP, useSections } from '@/property/shared/useSections'
import { HeaderShare } from '@/results/shared/HeaderShare'
import { useShareLink } from '@/results/shared/useShareLink'

import { isSold } from '../shared/isSold'
import { saleUrl } from '../shared/saleUrl'
import { SaleFacilitiesSection, FurnitureSection, PlaceSection } from './HomeSections'
import { BuildingSection, NameSection } from './NameSection'
import { SaleBar } from './SaleBar'
import { saleEventsOf } from './saleEvents'
import { SalePriceSection, type PriceTab } from './SalePriceSection'
import { Specification } from './Specification'
import { useSaleProperty } from './useSaleProperty'

const tabs = ['detail', 'facilities', 'furniture', 'location', 'price'] as const
const sections = ['name', ...tabs] as const

/** The space above a section after scrolling to it, in points. */
const SPACE_ABOVE_SECTION = SectionTabs.height + 5

/** The page of the selected home for sale. It shows the data of the home's card until the record has loaded. */
export default function BuySellAccommodationDetailScreen({ route }: ScreenProps<'buySellAccommodationDetail'>) {
  const t = useTexts()
  const { known, property, error, retry, banks, banksFailure, retryBanks } = useSaleProperty(route.params?.home)
  const [scrollY] = useState(() => new Animated.Value(0))
  const [priceTab, setPriceTab] = useState<PriceTab>('cash')
  const isGone = property ? isSold(property) : Boolean(known?._id) && isSold(known ?? {})
  const { scroller, current, hasContent, scrollTo, onScroll, place } = useSections(sections, SPACE_ABOVE_SECTION)
  const offered = tabs.filter(key => hasContent(key) && !(isGone && key === 'price'))
  const { name = '', displayPrice, fixedPrice = false } = property ?? known ?? {}
  const path = saleUrl(property)
  const pageUrl = path && sitePage(path)
  const sharing = useShareLink({ pageUrl, shareContent: t('buySell.viewing', { name }) })

  if (error !== null)
    return (
      <RumoraScreen header={<RumoraHeader title={name} renderLeftItem={() => <RumoraNavigationButton />} />}>
        <FailureView reason={error} onRetry={retry} />
      </RumoraScreen>
    )

  const log = property ? saleEventsOf(property) : () => undefined

  function openSection(key: (typeof tabs)[number]) {
    log(`click_${key}_tab_bs`)
    scrollTo(key)
  }
  function changePriceTab(tab: PriceTab) {
    log(tab === 'cash' ? 'click_hard_cash_bs' : 'click_kpr_simulation_bs')
    setPriceTab(tab)
  }
  function requestShowing() {
    log('click_make_an_offer_bs')
    RumoraSwipeModal.show({
      name: 'RequestShowingUnit',
      'aria-label': t('buySell.requestShowingUnit.title'),
      style: styles.sheet,
      backdropPressToClose: true,
      propertyId: property?.hotelId,
      url: pageUrl,
      onSubmitCallback: () => log('click_submit_request_showing_unit_bs'),
    })
  }

  return (
    <RumoraScreen isBusy={sharing.isRequestingShare}>
      <CoverImageFunc
        title={name}
        images={[property?.profilePicture, ...(property?.galleries ?? [])].filter(picture => picture !== undefined)}
        firstPaintImages={known?.profilePicture ? [known.profilePicture.c_url] : undefined}
        isLoading={!property}
        scrollY={scrollY}
        genId={property?.genId}
        displayPrice={String(displayPrice ?? '')}
        renderRightItem={() => <HeaderShare sharing={sharing} color={Colors.white} isFilled />}
        showRequestViewing={!isGone}
        handleRequestViewing={requestShowing}
        searchType="buy"
      />
      <ScrollView
        ref={scroller}
        style={styles.page}
        contentContainerStyle={styles.content}
        stickyHeaderIndices={[0]}
        scrollEventThrottle={16}
        onScroll={event => {
          if (noteScroll(scrollY, event)) onScroll(event)
        }}
        keyboardShouldPersistTaps="handled"
      >
        <SectionTabs
          tabs={offered.map(key => ({ key, title: t(`buySell.tabs.${key}`) }))}
          activeKey={current === 'name' ? 'detail' : current}
          disabled={!property}
          onPress={({ key }) => openSection(key)}
        />
        <View {...place('name')}>
          <NameSection {...property} name={name} />
          {property && (
            <FailureBoundary>
              <BuildingSection property={property} />
            </FailureBoundary>
          )}
        </View>
        {property ? (
          <>
            <View {...place('detail')}>
              <FailureBoundary>
                <Specification property={property} log={log} />
              </FailureBoundary>
            </View>
            <View {...place('facilities')}>
              <FailureBoundary>
                <SaleFacilitiesSection property={property} log={log} />
              </FailureBoundary>
            </View>
            <View {...place('furniture')}>
              <FailureBoundary>
                <FurnitureSection property={property} />
              </FailureBoundary>
            </View>
            <View {...place('location')}>
              <FailureBoundary>
                <PlaceSection property={property} log={log} />
              </FailureBoundary>
            </View>
            {!isGone && (
              <View {...place('price')}>
                <FailureBoundary>
                  <SalePriceSection
                    property={property}
                    banks={banks}
                    banksFailure={banksFailure}
                    onRetryBanks={retryBanks}
                    tab={priceTab}
                    onChangeTab={changePriceTab}
                    log={log}
                    // The result appears at the end of the page, behind the bottom bar.
                    onOutcome={() => scroller.current?.scrollToEnd()}
                  />
                </FailureBoundary>
              </View>
            )}
          </>
        ) : (
          <View style={styles.waiting}>
            <CustomActivityIndicator />
          </View>
        )}
      </ScrollView>
      <SaleBar
        price={displayPrice}
        isFixedPrice={fixedPrice}
        isSold={isGone}
        isLoading={!property}
        onMortgage={() => {
          changePriceTab('kpr')
          openSection('price')
        }}
        onRequestShowing={requestShowing}
      />
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  // Starts below the header that the cover photo shrinks to while the page scrolls.
  page: { flex: 1, marginTop: RumoraHeader.height },
  content: { paddingTop: CONTENT_TOP, paddingBottom: RumoraHeader.height },
  waiting: { height: 200 },
  sheet: { height: 420 },
})
