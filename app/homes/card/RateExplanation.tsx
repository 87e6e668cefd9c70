import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { ModalBox } from '@/components/overlays/ModalBox'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

export type Explained = 'nonRefundInfo' | 'standartRate'

interface RateExplanationProps {
  of: Explained | null
  onClose: () => void
}

/** A dialog that explains "standard rate" or "non-refundable". */
export function RateExplanation({ of, onClose }: RateExplanationProps) {
  const t = useTexts()
  // Keeps the text visible while the dialog fades out.
  const [last, setLast] = useState<Explained>('standartRate')
  if (of && of !== last) setLast(of)

  const title = t(`expedia.${last}.title`)
  return (
    <ModalBox isOpen={of !== null} onClose={onClose} position="center" style={styles.box} aria-label={title}>
      <View style={styles.title}>
        <Icon name="information-circle-outline" size={Layout.smallIconSize} color={Colors.rumoraRed} />
        <RumoraText role="heading" size={16} bold>
          {title}
        </RumoraText>
      </View>
      <RumoraText>{t(`expedia.${last}.desc`)}</RumoraText>
      <RumoraButton caption={t('common.Close')} noFormatting onPress={onClose} accessibilityLabel="close-button" />
    </ModalBox>
  )
}

const styles = StyleSheet.create({
  box: {
    width: Layout.screenWidth - 2 * Layout.baseMargin,
    gap: Layout.baseMargin,
    padding: Layout.baseMargin,
    borderRadius: Layout.mediumRadius,
    borderTopLeftRadius: Layout.mediumRadius,
    borderTopRightRadius: Layout.mediumRadius,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
})
