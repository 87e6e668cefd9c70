import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

/** Asks whether the guest has viewed the home, because the booking cannot be cancelled. */
export default function RealtyCheckUnitModal({ onSuccess }: ContentProps<'RealtyCheckUnit'>) {
  const t = useTexts()
  const answer = (choice: 'book' | 'showing', first: string, second: string) => (
    <RumoraButton
      onPress={() => onSuccess(choice)}
      style={[styles.button, choice === 'showing' && styles.notYet]}
      accessibilityLabel={`${choice}-button`}
    >
      <RumoraText bold style={styles.caption}>
        {first}
      </RumoraText>
      <RumoraText size={12} style={styles.caption}>
        {second}
      </RumoraText>
    </RumoraButton>
  )
  return (
    <View style={styles.question}>
      <RumoraText role="heading" size={16} bold>
        {t('propPage.realtyModal.title')}
      </RumoraText>
      <View style={styles.buttons}>
        {answer('book', t('propPage.realtyModal.done'), t('propPage.realtyModal.bookThisUnit'))}
        {answer('showing', t('propPage.realtyModal.notDone'), t('propPage.realtyModal.requestShowing'))}
      </View>
      <View style={styles.note}>
        <RumoraText bold>
          <RumoraText style={styles.star}>*</RumoraText>
          {t('propPage.realtyModal.caption1')}
        </RumoraText>
        <RumoraText size={12}>{t('propPage.realtyModal.caption2')}</RumoraText>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  question: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  buttons: { flexDirection: 'row', gap: Layout.smallMargin },
  button: { flex: 1, height: 55 },
  notYet: { backgroundColor: Colors.rumoraDarkgray },
  caption: { textAlign: 'center', color: Colors.white },
  note: {
    gap: Layout.tinyMargin,
    padding: Layout.baseMargin,
    borderWidth: 1,
    borderRadius: Layout.baseRadius,
    borderColor: Colors.lightGray,
    backgroundColor: Colors.lightergray,
  },
  star: { color: Colors.rumoraDarkred },
})
