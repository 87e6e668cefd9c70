import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import picture from '@/images/kwe-no-book.svg'

/** Shown in place of an empty list, with a button that opens the home tab. */
export function NoItem({ description }: { description: string }) {
  const t = useTexts()
  return (
    <View style={styles.view}>
      <RumoraImage source={picture} style={styles.picture} />
      <RumoraText size={18} style={styles.description}>
        {description}
      </RumoraText>
      <RumoraButton
        caption={t('myBookings.explore')}
        onPress={() => NavigationService.navigate('Explore')}
        accessibilityLabel="explore-button"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Layout.baseMargin, padding: Layout.hugeMargin },
  picture: { width: 125, height: 125 },
  description: { color: Colors.rumoraDarkred, textAlign: 'center' },
})
