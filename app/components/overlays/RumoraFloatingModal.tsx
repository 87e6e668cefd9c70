import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Colors, Layout } from '../looks/StyleConstants'
import { ModalBox } from './ModalBox'
import { createOverlay } from './overlay'

interface FloatingModalConfig {
  content: ReactNode
  /** The id of the text that names it to a screen reader. */
  titleId?: string
  /** How dark the ground behind the box is, from 0 to 1; 0.6 when it is 0 or absent. */
  backdropOpacity?: number
  backdropPressToClose?: boolean
  swipeToClose?: boolean
  /** Gives the box its height and width. */
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  onClose?: () => void
}

const overlay = createOverlay<FloatingModalConfig>()

/** The one box that floats over the whole app: `RumoraFloatingModal.show({ content, style })` from anywhere. */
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
