import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Colors, Layout } from '../looks/StyleConstants'
import { ModalBox } from './ModalBox'
import { createOverlay } from './overlay'

interface FloatingModalConfig {
  content: ReactNode
  /** The id of the text that screen readers read as the name of the box. */
  titleId?: string
  /** The opacity of the dark layer behind the box, up to 1. If missing or 0, the opacity is 0.6. */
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
