import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Colors, Layout } from '../looks/StyleConstants'
import { ModalBox } from './ModalBox'
import { createOverlay } from './overlay'

interface FloatingModalConfig {
  content: ReactNode
  /** The id of a text in the box that screen readers use as its name. */
  titleId?: string
  /** How much the app behind the box is darkened, up to 1. By default, and for 0, it is 0.6. */
  backdropOpacity?: number
  backdropPressToClose?: boolean
  swipeToClose?: boolean
  /** Sets the height and width of the box. */
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  onClose?: () => void
}

const overlay = createOverlay<FloatingModalConfig>()

/** A box in the middle of the screen. `RumoraFloatingModal.show({ content, style })` opens it from anywhere. */
export function RumoraFloatingModal() {
  const { top } = useSafeAreaInsets()
  const shown = overlay.useShown()
  if (!shown) return null

  const { content, style, contentStyle, backdropOpacity, backdropPressToClose, swipeToClose } = shown.config
  const hasHeight = StyleSheet.flatten(style)?.height !== undefined
  return (
    <ModalBox
      isOpen={shown.isOpen}
      onClose={() => shown.close()}
      aria-labelledby={shown.config.titleId}
      position="center"
      backdropOpacity={backdropOpacity}
      backdropPressToClose={backdropPressToClose}
      swipeToClose={swipeToClose}
      style={[styles.box, { paddingTop: hasHeight ? 0 : top }, style]}
    >
      <View key={shown.id} style={[styles.content, contentStyle]}>
        {content}
      </View>
    </ModalBox>
  )
}

RumoraFloatingModal.show = overlay.show
RumoraFloatingModal.hide = overlay.hide

const styles = StyleSheet.create({
  box: { height: Layout.screenHeight - Layout.statusBarHeight },
  content: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: Layout.largeRadius,
    borderTopRightRadius: Layout.largeRadius,
    backgroundColor: Colors.white,
  },
})
