import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { ModalBox } from '@/components/overlays/ModalBox'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

export interface PopUpProps {
  isVisible: boolean
  handleClose: () => void
  /** Called when the closing animation has ended. */
  handleAfterClose?: () => void
}

interface PopUpFrameProps extends PopUpProps {
  title?: string
  label: string
  children: ReactNode
}

/** A dialog in the middle of the screen. Its close button stays visible while the content scrolls. */
export function PopUp({ isVisible, handleClose, handleAfterClose, title, label, children }: PopUpFrameProps) {
  const t = useTexts()
  return (
    <ModalBox
      isOpen={isVisible}
      onClose={handleClose}
      onHidden={handleAfterClose}
      position="center"
      swipeToClose={false}
      style={styles.box}
      aria-label={label}
    >
      {title && (
        <View style={styles.head}>
          <RumoraText role="heading" size={18} bold>
            {title}
          </RumoraText>
        </View>
      )}
      {children}
      <RumoraPressable
        aria-label={t('common.Close')}
        style={styles.close}
        onPress={handleClose}
        {...generateTestLabel('close-popup-icon')}
      >
        <View style={!title && styles.disc}>
          <Icon name="close" size={Layout.smallIconSize} color={title ? Colors.black : Colors.white} />
        </View>
      </RumoraPressable>
    </ModalBox>
  )
}

const styles = StyleSheet.create({
  box: { width: '80%', maxHeight: '80%', borderRadius: Layout.mediumRadius },
  head: { justifyContent: 'center', height: Layout.controlHeight, paddingHorizontal: Layout.baseMargin },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: Layout.controlHeight,
    height: Layout.controlHeight,
  },
  // Keeps the close icon visible on top of a picture.
  disc: { borderRadius: Layout.smallIconSize, backgroundColor: Colors.overlayBlack },
})
