import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'

import type { PromotionRecord } from '../types'
import { openPromoted } from './openPromoted'

/** The main button of a promotion, and the name and logo of its partner. */
export function PromotionDetailFooter({ promotion }: { promotion: PromotionRecord }) {
  const { buttonCTA_URL, buttonCTA_text, partner, partnerImage } = promotion
  return (
    <View style={styles.footer}>
      {buttonCTA_URL && (
        <RumoraButton
          caption={buttonCTA_text}
          onPress={() => openPromoted(buttonCTA_URL)}
          accessibilityLabel="call-to-action-button"
        />
      )}
      {partner && (
        <RumoraText size={16} style={styles.partner}>
          {partner}
        </RumoraText>
      )}
      {partnerImage?.c_largeUrl && <RumoraImage source={partnerImage.c_largeUrl} style={styles.logo} />}
    </View>
  )
}

const styles = StyleSheet.create({
  footer: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  partner: { textAlign: 'center' },
  logo: { width: '100%', height: 100 },
})
