import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import coins from '@/images/rumorapoint.svg'

import { MenuRow } from '../profile/MenuRow'
import { getRumoraPoint } from '../selectors'
import { PointPage } from './PointPage'
import { usePointTexts } from './rumoraPoint'

/** Shows the user's points, with links to the pages that explain them. */
export default function RumoraPointScreen() {
  const t = usePointTexts()
  const point = useAppSelector(getRumoraPoint)
  return (
    <PointPage title={t('common.point')}>
      <View style={styles.balance}>
        <View style={styles.words}>
          <RumoraText size={28} bold>
            {point}
          </RumoraText>
          <RumoraText>{t('common.point')}</RumoraText>
        </View>
        <RumoraImage source={coins} style={styles.coins} />
      </View>
      <MenuRow
        title={t('rumoraPoint.whatIs.label2')}
        hasArrow
        onPress={() => NavigationService.navigate('rumoraPointFAQ')}
        accessibilityLabel="point-faq-row"
      />
      <MenuRow
        title={t('rumoraPoint.howToUse.label2')}
        hasArrow
        onPress={() => NavigationService.navigate('rumoraPointHowTo')}
        accessibilityLabel="point-how-to-row"
      />
      <MenuRow
        title={t('rumoraPoint.history2')}
        hasArrow
        onPress={() => NavigationService.navigate('rumoraPointHistory')}
        accessibilityLabel="point-history-row"
      />
    </PointPage>
  )
}

const styles = StyleSheet.create({
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.baseMargin,
    paddingVertical: Layout.mediumMargin,
    paddingHorizontal: Layout.baseMargin,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
  },
  words: { flex: 1 },
  coins: { width: 90, height: 90 },
})
