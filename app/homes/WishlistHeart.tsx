import Ionicons from '@expo/vector-icons/Ionicons'
import { useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { useTexts } from '@/core/texts/i18n'
import { createPause } from '@/core/time/pause'
import savedHeart from '@/images/icon/heart-saved.svg'
import heart from '@/images/icon/heart.svg'
import { Picture } from '@/platform/picture'

interface WishlistHeartProps {
  property: { name: string; profilePicture: string; isWishlist: boolean }
  /** Saves the home, or removes it once the user has confirmed that. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  /** A small heart on a white square. */
  isBoxed?: boolean
  accessibilityLabel: string
}

/** The heart that saves a home. Its white outline keeps it visible on every photo. */
export function WishlistHeart({ property, onPress, style, isBoxed, accessibilityLabel }: WishlistHeartProps) {
  const t = useTexts()
  const { name, profilePicture, isWishlist } = property
  const [pause] = useState(createPause)

  const save = () => {
    pause.begin()
    onPress?.()
  }

  // Asks first, so that a double tap does not remove a home that was just saved.
  const askToRemove = () =>
    pause.left() === 0 &&
    RumoraSwipeModal.show({
      name: 'WishlistConfirmation',
      'aria-label': t('common.removeWishlistTitle'),
      data: { propertyImage: profilePicture, propertyName: name },
      onSuccess: onPress,
      style: styles.question,
    })

  return (
    <RumoraPressable
      role="checkbox"
      aria-label={`${t('common.wishlist')}: ${name}`}
      aria-checked={isWishlist}
      style={[styles.heart, style]}
      onPress={isWishlist ? askToRemove : save}
      {...generateTestLabel(accessibilityLabel)}
    >
      {isBoxed ? (
        <View style={styles.box}>
          <Ionicons name="heart" size={15} color={isWishlist ? Colors.rumoraRed : Colors.rumoraDarkgray} />
        </View>
      ) : (
        <Picture source={isWishlist ? savedHeart : heart} style={styles.sign} />
      )}
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  heart: { width: Layout.touchSize, height: Layout.touchSize, alignItems: 'center', justifyContent: 'center' },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.white,
  },
  sign: { width: Layout.baseIconSize, height: Layout.baseIconSize },
  question: { minHeight: '40%' },
})
