import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { PropertyImage } from '@/homes/PropertyImage'

/** Asks the user to confirm before a home is removed from the wishlist. */
export default function WishlistConfirmationModal(props: ContentProps<'WishlistConfirmation'>) {
  const { propertyImage, propertyName, onSuccess, closeModal } = props
  const t = useTexts()
  return (
    <View style={styles.question}>
      <PropertyImage imageURI={propertyImage} style={styles.photo} />
      <View style={styles.texts}>
        <RumoraText role="heading" size={16} bold style={styles.centred}>
          {t('common.removeWishlistTitle')}
        </RumoraText>
        <RumoraText bold numberOfLines={2} style={[styles.centred, styles.name]}>
          {propertyName}
        </RumoraText>
        <RumoraText style={styles.centred}>{t('common.removeWishlistSubtitle')}</RumoraText>
      </View>
      <View style={styles.buttons}>
        <RumoraButton
          type="bordered"
          caption={t('common.Cancel')}
          onPress={closeModal}
          style={styles.button}
          accessibilityLabel="cancel-button"
        />
        <RumoraButton
          caption={t('common.remove')}
          onPress={() => onSuccess()}
          style={styles.button}
          accessibilityLabel="remove-button"
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  question: { flexGrow: 1, alignItems: 'center', gap: Layout.baseMargin, padding: Layout.baseMargin },
  photo: { width: 100, height: 100, borderRadius: 16 },
  texts: { width: '75%', gap: Layout.tinyMargin },
  centred: { textAlign: 'center' },
  name: { color: Colors.rumoraDarkred },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: Layout.smallMargin, marginTop: 'auto' },
  button: { flex: 1 },
})
