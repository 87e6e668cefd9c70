import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

/** Reminds users who book for somebody else that the guest's name must match the identity card. */
export default function PopupBookingForSomeoneElse({ closeModal }: ContentProps<'PopupBookingForSomeoneElse'>) {
  const t = useTexts()
  return (
    <View style={styles.notice}>
      <View style={styles.pill}>
        <Icon name="alert-circle-outline" size={Layout.tinyIconSize} color={Colors.rumoraDarkred} />
        <RumoraText bold style={styles.important}>
          {t('common.IMPORTANT')}
        </RumoraText>
      </View>
      <RumoraText size={16} bold style={styles.centred}>
        {t('guestInfoPage.bookingSomeoneElse.popupTitle')}
      </RumoraText>
      <RumoraText style={[styles.centred, styles.quiet]}>
        {t('guestInfoPage.bookingSomeoneElse.popupDescription')}
      </RumoraText>
      <RumoraButton
        caption={t('common.understand')}
        onPress={closeModal}
        style={styles.button}
        accessibilityLabel="understand-button"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: 'center', gap: Layout.baseMargin, padding: Layout.baseMargin },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    height: 35,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: 18,
    backgroundColor: Colors.pink,
  },
  important: { color: Colors.rumoraDarkred },
  centred: { textAlign: 'center' },
  quiet: { color: Colors.dimgray },
  button: { alignSelf: 'stretch', marginTop: 'auto' },
})
