import { useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { useTexts } from '@/core/texts/i18n'
import { createPause } from '@/core/time/pause'
import savedHeart from '@/images/icon/heart-saved.svg'
import heart from '@/images/icon/heart.svg'
import { Picture } from '@/platform/picture'

interface WishlistHeartProps {
  property: { name: string; profilePicture: string; isWishlist: boolean }
  /** Called to save the home, or to remove it after the user has confirmed. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  /** Draws a small heart on a white square. */
  isBoxed?: boolean
  accessibilityLabel: string
}

export function WishlistHeart({ property, onPress, style, isBoxed, accessibilityLabel }: WishlistHeartProps) {
  const t = useTexts()
  const { name, profilePicture, isWishlist } = property
  const [pause] = useState(createPause)

  const save = () => {
    pause.begin()
    onPress?.()
  }

  // Does nothing for a second after saving, so that a double tap does not ask to remove the home.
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
          <Icon name="heart" size={15} color={isWishlist ? Colors.rumoraRed : Colors.rumoraDarkgray} />
        </View>
      ) : (
        <Picture source={isWishlist ? savedHeart : heart} style={styles.icon} />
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
  icon: { width: Layout.baseIconSize, height: Layout.baseIconSize },
  question: { minHeight: '40%' },
})
