import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

/** The title above the nearby homes, which are shown below a short list of results. */
export function NearbyTitle() {
  const t = useTexts()
  return (
    <View style={styles.band}>
      <RumoraText role="heading" bold numberOfLines={1} style={styles.pill}>
        {t('searchPage.similar')}
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', padding: Layout.baseMargin, backgroundColor: Colors.white },
  pill: {
    paddingVertical: Layout.smallMargin,
    paddingHorizontal: Layout.mediumMargin,
    borderRadius: Layout.largeRadius,
    overflow: 'hidden',
    backgroundColor: Colors.lightergray,
    color: Colors.rumoraDarkgray,
  },
})
