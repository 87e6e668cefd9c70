import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { FoldingSection } from '@/components/FoldingSection'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { firebase } from '@/platform/firebase'
import type { BidHome } from '@/stays/shared/bid'

interface WarningWaitingProps {
  accommodation: Pick<BidHome, 'genId' | 'hotelName'>
  fromScreen: 'guestInfo' | 'payment'
}

/** Tells the guest that the payment is only charged after the host has accepted the order. */
export function WarningWaiting({ accommodation, fromScreen }: WarningWaitingProps) {
  const t = useTexts()
  const [isOpen, setIsOpen] = useState(false)

  function toggle() {
    const { genId: gen_id, hotelName: property_name } = accommodation
    if (!isOpen)
      firebase.analytics().logEvent('click_important_information', { screen_name: fromScreen, gen_id, property_name })
    setIsOpen(!isOpen)
  }
  return (
    <View style={styles.band}>
      <FoldingSection
        title={t('guestInfoPage.importantInfo')}
        isOpen={isOpen}
        onPress={toggle}
        closedArrow="forward"
        accessibilityLabel="important-information"
      >
        <RumoraText size={12} style={styles.text}>
          {t('guestInfoPage.infoContent')}
        </RumoraText>
      </FoldingSection>
    </View>
  )
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: Layout.baseMargin, backgroundColor: Colors.lightergray },
  text: { paddingBottom: Layout.baseMargin },
})
