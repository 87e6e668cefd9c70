import { StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Layout } from '@/components/looks/StyleConstants'
import { ModalBox } from '@/components/overlays/ModalBox'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import offerRejected from '@/images/kwe-offer-rejected.svg'
import { Picture } from '@/platform/picture'

interface RejectedDialogProps {
  isVisible: boolean
  /** The text of the button. By default "Close". */
  caption?: string
  onClose: () => void
}

/**
 * Says that the unit is not available for a check-in today. Only the button closes the dialog, so nobody misses the
 * message.
 */
export function RejectedDialog({ isVisible, caption, onClose }: RejectedDialogProps) {
  const t = useTexts()
  const message = `${t('unitDetailPage.todayCINA')}.`
  return (
    <ModalBox
      isOpen={isVisible}
      onClose={onClose}
      position="center"
      backdropPressToClose={false}
      swipeToClose={false}
      aria-label={message}
      style={styles.box}
    >
      <RumoraText size={16} bold style={styles.message}>
        {message}
      </RumoraText>
      <Picture source={offerRejected} contentFit="contain" style={styles.picture} />
      <RumoraButton
        caption={caption ?? t('common.Close')}
        onPress={onClose}
        accessibilityLabel="close-rejected-button"
      />
    </ModalBox>
  )
}

const styles = StyleSheet.create({
  box: {
    width: Layout.screenWidth - 30,
    gap: Layout.baseMargin,
    padding: Layout.baseMargin,
    borderRadius: Layout.mediumRadius,
  },
  message: { textAlign: 'center' },
  picture: { width: '100%', height: 100 },
})
