import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { GreyBlock } from '@/components/GreyBlock'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { PROPERTY_MANAGEMENT_TYPE } from '@/core/constants'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { cardPhoto } from '@/homes/photoSizes'
import type { ListingProperty } from '@/homes/types'
import { useRemoteConfig } from '@/platform/remoteConfig'

import { RealtyGrid } from '../../equipment/RealtyGrid'
import { UnitVideo } from '../../photos/UnitVideo'
import { getAccommodationData } from '../../selectors'
import { PageHeart } from '../../shared/PageHeart'
import { logOnPage } from '../pageEvents'
import { PremiumBadge } from './PremiumBadge'
import { RatingChip } from './RatingChip'
import { UnitInfoChips } from './UnitInfoChips'

interface DetailSectionProps {
  /** The data of the card that opened the page, shown until the record has loaded. */
  item?: Partial<ListingProperty>
  isInView: boolean
  showRequestViewing: boolean
  handleRequestViewing: () => void
  handleShow360: () => void
  handleShowReviews: () => void
  onPressBadge: () => void
}

/** The section with the name, type and facts of the home. */
export function DetailSection(props: DetailSectionProps) {
  const { item, isInView, showRequestViewing, handleRequestViewing, handleShow360, handleShowReviews } = props
  const t = useTexts()
  const { data, realtyAdditionalInfo } = useAppSelector(getAccommodationData)
  const known = data ?? item
  const videoUrl = data?.videoUrl || data?.building?.videoUrl

  return (
    <View style={styles.section}>
      <View style={styles.block}>
        <View style={styles.nameRow}>
          {known ? (
            <RumoraText role="heading" size={18} bold numberOfLines={2} style={styles.name} testID="property-name">
              {item?.name ?? data?.name}
            </RumoraText>
          ) : (
            <GreyBlock style={styles.waitingName} />
          )}
          {known?.badge === 'RUMORA PREMIUM' && <PremiumBadge onPress={props.onPressBadge} />}
        </View>
        {known && (
          <UnitInfoChips
            {...known}
            rooms={item?.rooms?.length ? item.rooms : data?.rooms}
            electricalPower={data?.electricalPower}
          />
        )}
        <View style={styles.actions}>
          <View style={styles.chips}>
            <RatingChip onPress={handleShowReviews} />
            {data ? <QuestionsButton /> : <GreyBlock style={styles.waitingChip} />}
            {data?.photo360enabled && (
              <RumoraButton
                type="bordered"
                color="secondary"
                noFormatting
                caption={t('common.show360Photo')}
                onPress={handleShow360}
                style={styles.chip}
                textStyle={styles.chipText}
                accessibilityLabel="show-360-button"
              />
            )}
          </View>
          {data && <PageHeart />}
        </View>
        {showRequestViewing && (
          <RumoraButton
            caption={t('accommodation.requestShowing')}
            onPress={handleRequestViewing}
            accessibilityLabel="request-showing-button"
          />
        )}
        {!data && (
          <>
            <GreyBlock style={styles.waitingText} />
            <GreyBlock style={styles.waitingLine} />
          </>
        )}
      </View>
      {data?.prepaidElectricity?.status && (
        <View style={styles.notice}>
          <Icon name="warning-outline" size={Layout.tinyIconSize} color={Colors.rumoraDarkred} />
          <RumoraText style={styles.noticeText}>{t('propPage.useElectricityToken')}</RumoraText>
        </View>
      )}
      {videoUrl && <UnitVideo url={videoUrl} photo={cardPhoto(data?.images[0])} isInView={isInView} />}
      {data?.description && data.intro.trim() ? (
        <View style={styles.block}>
          <RumoraText role="heading" size={18} bold>
            {t('propPage.description')}
          </RumoraText>
          <RumoraText>{data.intro}</RumoraText>
        </View>
      ) : null}
      {data?.propertyManagementType === PROPERTY_MANAGEMENT_TYPE.REALTY && realtyAdditionalInfo && (
        <RealtyGrid info={realtyAdditionalInfo} />
      )}
    </View>
  )
}

function QuestionsButton() {
  const t = useTexts()
  const isShown = useRemoteConfig('show_qnas')
  const dispatch = useAppDispatch()
  const displayPrice = useAppSelector(state => getAccommodationData(state).data?.displayPriceText)
  const { qnas, isLoadingQnas, qnasError } = useAppSelector(state => state.accommodationReducer)
  const isCounted = qnas.length > 0 || (!isLoadingQnas && !qnasError)
  if (!isShown) return null

  function open() {
    const handleTriggerQnaAnalytics = () => dispatch(logOnPage('click_ask_a_question', { displayPrice }))
    const params = { handleTriggerQnaAnalytics }
    if (NavigationService.navigate('accommodationQnaList', { screen: 'accommodationQnaListScreen', params }))
      dispatch(logOnPage('click_discussions', { screen_name: 'photos_list', displayPrice }))
  }

  return (
    <RumoraButton
      type="bordered"
      color="secondary"
      noFormatting
      caption={isCounted ? t('propPage.Discussions', { count: qnas.length }) : t('propPage.qna.title')}
      onPress={open}
      hitSlop={7}
      style={styles.chip}
      textStyle={styles.chipText}
      accessibilityLabel="questions-button"
    />
  )
}

const styles = StyleSheet.create({
  section: {
    gap: Layout.baseMargin,
    paddingVertical: Layout.baseMargin,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
  },
  block: { gap: Layout.baseMargin, paddingHorizontal: Layout.baseMargin },
  nameRow: { flexDirection: 'row', alignItems: 'flex-start', gap: Layout.smallMargin },
  name: { flex: 1 },
  waitingName: { width: '70%', height: 25 },
  actions: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin, minHeight: Layout.touchSize },
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Layout.smallMargin },
  chip: {
    height: 30,
    paddingHorizontal: Layout.smallMargin,
    borderRadius: 15,
    borderColor: Colors.gray,
  },
  chipText: { fontSize: 12, lineHeight: 15, fontWeight: 'normal', color: Colors.rumoraDarkgray },
  waitingChip: { width: 110, height: 30, borderRadius: 15 },
  waitingText: { height: 90 },
  waitingLine: { width: '40%', height: 30 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    backgroundColor: Colors.bgRed,
  },
  noticeText: { flex: 1 },
})
