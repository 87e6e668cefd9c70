import { ScrollView, StyleSheet, View } from 'react-native'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { getPromotionPush } from '../selectors'
import { pushedPageOf } from './share'

/** The content of a push notification, with a button that opens the promotion. */
export default function PromoPushDetailModal() {
  const t = useTexts()
  const { tagLine = '', shareContent, landingPage } = useAppSelector(getPromotionPush) ?? {}
  const header = <RumoraHeader title={tagLine} renderRightItem={() => <RumoraNavigationButton type="close" />} />
  return (
    <RumoraScreen header={header}>
      <RumoraPressable
        onPress={() => NavigationService.navigate('searchModal', { from: 'exploreScreen' })}
        style={styles.search}
        {...generateTestLabel('search-box')}
      >
        <RumoraText size={16} numberOfLines={1} style={styles.placeholder}>
          {t('explore.searchInputPlaceholder')}
        </RumoraText>
        <Icon name="search-outline" size={22} color={Colors.rumoraDarkgray} />
      </RumoraPressable>
      <ScrollView contentContainerStyle={styles.content}>
        <RumoraText role="heading" bold style={styles.title}>
          {tagLine}
        </RumoraText>
        <View style={styles.rule} />
        <RumoraText size={16} style={styles.text}>
          {shareContent}
        </RumoraText>
        {landingPage && (
          <>
            <RumoraText size={16} style={styles.invitation}>
              {`${t('promotion.clickToDetail')} :`}
            </RumoraText>
            <RumoraPressable
              onPress={() => NavigationService.navigate('promotion', pushedPageOf(landingPage))}
              aria-label={landingPage.title}
              {...generateTestLabel('landing-page')}
            >
              <RumoraImage source={landingPage.image.url} style={styles.picture} />
            </RumoraPressable>
          </>
        )}
      </ScrollView>
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 55,
    marginTop: Layout.smallMargin,
    marginHorizontal: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: 7,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
  placeholder: { flex: 1, color: Colors.rumoraDarkgray },
  content: { padding: Layout.mediumMargin },
  title: { fontSize: 22, lineHeight: 30, textAlign: 'center' },
  rule: { height: 1, marginVertical: Layout.mediumMargin, backgroundColor: Colors.gray },
  text: { lineHeight: 25, textAlign: 'justify' },
  invitation: { marginTop: 40, marginBottom: Layout.smallMargin, textAlign: 'center' },
  picture: {
    width: '100%',
    height: 'auto',
    aspectRatio: 2,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.bgGray,
  },
})
