import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { formatDayShort } from '@/core/time/day'

/** Asks whether to extend a stay or to start a new one. */
export default function ExtendModal({ latestCheckOutDate, onSuccess, closeModal }: ContentProps<'ExtendModal'>) {
  const t = useTexts()
  const [before, after] = t('extendStay.question', { date: '\n' }).split('\n')
  return (
    <View style={styles.sheet}>
      <RumoraText>
        {before}
        <RumoraText bold>{formatDayShort(latestCheckOutDate)}</RumoraText>
        {after}
      </RumoraText>
      <RumoraButton
        caption={t('extendStay.yes')}
        noFormatting
        onPress={() => onSuccess()}
        accessibilityLabel="extend-stay"
      />
      <RumoraText size={12} style={styles.note}>
        {t('extendStay.depositMoves')}
      </RumoraText>
      <RumoraButton
        type="bordered"
        caption={t('extendStay.no')}
        noFormatting
        onPress={closeModal}
        accessibilityLabel="book-anew"
      />
      <RumoraText size={12} style={styles.note}>
        {t('extendStay.depositDiffers')}
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: { gap: Layout.smallMargin, padding: Layout.baseMargin },
  note: { color: Colors.dimgray },
})
