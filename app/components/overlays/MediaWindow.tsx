import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraNavigationButton } from '../buttons/RumoraNavigationButton'
import { RumoraHeader } from '../RumoraHeader'
import { ModalBox } from './ModalBox'

interface MediaWindowProps {
  title: string
  /** The button that closes the window: an arrow on the left, or a cross on the right. */
  buttonType?: 'back' | 'close'
  isOpen: boolean
  onClose: () => void
  onHidden?: () => void
  /** Renders the content below the header. `height` is the height that is available for it. */
  children: (height: number) => ReactNode
}

/** A window with a dark background over the whole app, for photos and videos. */
export function MediaWindow({ title, buttonType = 'back', isOpen, onClose, onHidden, children }: MediaWindowProps) {
  const [height, setHeight] = useState(0)
  const button = () => <RumoraNavigationButton type={buttonType} onPress={onClose} />
  const item = buttonType === 'back' ? { renderLeftItem: button } : { renderRightItem: button }
  return (
    <ModalBox
      isOpen={isOpen}
      onClose={onClose}
      onHidden={onHidden}
      swipeToClose={false}
      aria-label={title}
      style={styles.window}
    >
      <RumoraHeader title={title} {...item} />
      <View style={styles.content} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {height > 0 && children(height)}
      </View>
    </ModalBox>
  )
}

const styles = StyleSheet.create({
  window: {
    height: '100%',
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    backgroundColor: '#404040',
  },
  content: { flex: 1, alignItems: 'center' },
})
