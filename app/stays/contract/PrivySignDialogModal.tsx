import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { textColors } from '@/components/looks/textColors'
import { ModalBox } from '@/components/overlays/ModalBox'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import { copy } from '@/platform/clipboard'

interface PrivySignDialogModalProps {
  isVisible: boolean
  onClose: () => void
  /** The id of the guest's account at PrivyID, where the contract is signed. */
  privyId: string
  /** The URL of the web page on which the contract is signed. */
  contractUrl: string
  refreshBookingDetail: () => void
}

/** Explains how to sign the contract, and has a button that opens the web page for signing. */
export function PrivySignDialogModal(props: PrivySignDialogModalProps) {
  const { isVisible, onClose, privyId, contractUrl, refreshBookingDetail } = props
  const t = useTexts()
  const [isCopied, setIsCopied] = useState(false)

  function close() {
    setIsCopied(false)
    onClose()
  }

  function sign() {
    close()
    NavigationService.navigate('rumoraWebView', {
      title: t('myBookings.digitalSignatureContract'),
      webViewURL: contractUrl,
      onClose: refreshBookingDetail,
    })
  }

  const help = t('signature.inCaseOfTrouble')
  return (
    <ModalBox isOpen={isVisible} onClose={close} position="center" aria-label={help} style={styles.box}>
      <RumoraText bold>{help}</RumoraText>
      <RumoraText>{t('signature.logIn')}</RumoraText>
      <RumoraPressable
        {...generateTestLabel('copy-privy-id')}
        onPress={async () => setIsCopied(await copy(privyId))}
        style={styles.id}
      >
        <RumoraText bold>{privyId}</RumoraText>
        <Icon name="copy-outline" size={15} color={Colors.rumoraDarkgray} />
      </RumoraPressable>
      {isCopied && <RumoraText style={styles.copied}>{t('myBookings.privyCopied')}</RumoraText>}
      <RumoraButton caption={t('common.Continue')} onPress={sign} accessibilityLabel="privy-continue" />
    </ModalBox>
  )
}

const styles = StyleSheet.create({
  box: {
    width: Layout.screenWidth - 30,
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    borderRadius: Layout.mediumRadius,
  },
  id: { flexDirection: 'row', alignItems: 'center', gap: Layout.tinyMargin, minHeight: Layout.touchSize },
  copied: { color: textColors.green },
})
