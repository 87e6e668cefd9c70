import { StyleSheet, View } from 'react-native'

import { RumoraCarousel } from '@/components/carousel/RumoraCarousel'
import { RumoraRenderHtml } from '@/components/html/RumoraRenderHtml'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import type { AccommodationPage } from '../../selectors'
import { PageSection, pageSectionEdges } from '../../shared/PageSection'
import { TAB_BACKGROUND } from './PageTab'

const slides = [
  { key: 'section1', icon: 'ribbon-outline' },
  { key: 'section2', icon: 'clipboard-outline' },
  { key: 'section3', icon: 'sparkles-outline' },
  { key: 'section4', icon: 'bed-outline' },
  { key: 'section5', icon: 'key-outline' },
] as const

/** Explains the advantages of premium homes. Other homes do not have this section. */
export function PremiumSection({ accommodationData }: { accommodationData: AccommodationPage }) {
  const t = useTexts()
  if (accommodationData.data?.badge !== 'RUMORA PREMIUM') return null
  return (
    <PageSection title={t('propPage.rumoraPremium.title')}>
      <View style={[pageSectionEdges, styles.band]}>
        <RumoraCarousel
          title={t('propPage.rumoraPremium.title')}
          height={SLIDE_HEIGHT}
          showsButtons={false}
          dotStyle={styles.dot}
          activeDotStyle={styles.activeDot}
        >
          {slides.map(({ key, icon }) => (
            <View key={key} style={styles.slide}>
              <Icon name={icon} size={Layout.baseIconSize} color="#B7822D" />
              <RumoraText bold style={styles.caption}>
                {t(`propPage.rumoraPremium.${key}.caption`)}
              </RumoraText>
              <RumoraRenderHtml source={{ html: t(`propPage.rumoraPremium.${key}.description`) }} />
            </View>
          ))}
        </RumoraCarousel>
      </View>
    </PageSection>
  )
}

/** High enough for the longest text in either language. */
const SLIDE_HEIGHT = 210

const styles = StyleSheet.create({
  band: { marginBottom: -Layout.baseMargin, backgroundColor: TAB_BACKGROUND },
  slide: {
    alignSelf: 'center',
    alignItems: 'center',
    gap: Layout.smallMargin,
    width: '80%',
    maxWidth: Layout.screenWidth * 0.8,
    paddingTop: Layout.baseMargin,
  },
  caption: { textAlign: 'center' },
  dot: { backgroundColor: Colors.rumoraDarkgray, opacity: 0.4 },
  activeDot: { backgroundColor: Colors.rumoraRed, opacity: 1 },
})
