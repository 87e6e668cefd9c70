import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon, type IconName } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { getActiveSortFilter } from '@/search/selectors'
import type { AppliedFilter } from '@/search/types'

import { applyPanel } from '../filter/filterActions'
import { useShareSearch } from './useShareSearch'

export function SortFilterShareBar() {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const count = useAppSelector(getActiveSortFilter)
  const { canShare, shareLink, isRequestingShare, isCopied } = useShareSearch()
  const onSuccess = (settings: Partial<AppliedFilter>) => dispatch(applyPanel(settings))
  const sheet = { useNewCustomHeader: true, onSuccess }

  return (
    <>
      <View style={styles.bar}>
        <ResultsBarButton
          icon="options-outline"
          text={`${t('searchPage.filter')} (${count})`}
          onPress={() =>
            RumoraSwipeModal.show({
              ...sheet,
              name: 'FilterSwipe',
              title: t('searchPage.filter'),
              style: styles.filter,
            })
          }
          accessibilityLabel="filter-button"
        />
        <ResultsBarButton
          icon="swap-vertical-outline"
          text={t('searchPage.sort')}
          onPress={() =>
            RumoraSwipeModal.show({ ...sheet, name: 'SortSwipe', title: t('searchPage.sort'), style: styles.sort })
          }
          hasDivider
          accessibilityLabel="sort-button"
        />
        <ResultsBarButton
          icon={isCopied ? 'checkmark' : 'share-social-outline'}
          text={t(isCopied ? 'searchPage.linkCopied' : 'searchPage.share')}
          onPress={canShare ? shareLink : undefined}
          hasDivider
          accessibilityLabel="share-button"
        />
      </View>
      <LoadingOverlay isVisible={isRequestingShare} />
    </>
  )
}

interface ResultsBarButtonProps {
  icon: IconName
  text: string
  onPress?: () => unknown
  /** Whether there is a line to the left of the button. */
  hasDivider?: boolean
  accessibilityLabel: string
}

const ResultsBarButton = ({ icon, text, onPress, hasDivider, accessibilityLabel }: ResultsBarButtonProps) => (
  <RumoraPressable
    style={styles.control}
    onPress={onPress}
    disabled={!onPress}
    aria-live="polite"
    {...generateTestLabel(accessibilityLabel)}
  >
    <View style={[styles.label, hasDivider && styles.divided]}>
      <Icon name={icon} size={Layout.tinyIconSize} color={Colors.rumoraDarkgray} />
      <RumoraText numberOfLines={1}>{text}</RumoraText>
    </View>
  </RumoraPressable>
)

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 55,
    borderTopWidth: 1,
    borderColor: Colors.lightGray,
    backgroundColor: Colors.white,
  },
  control: { flex: 1, justifyContent: 'center', height: Layout.controlHeight },
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Layout.tinyMargin, height: 25 },
  divided: { borderLeftWidth: 1, borderColor: Colors.lightGray },
  filter: { height: '85%', maxHeight: '85%' },
  sort: { height: '40%' },
})
