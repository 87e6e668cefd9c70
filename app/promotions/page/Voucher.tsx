import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { copy } from '@/platform/clipboard'

/** A voucher code that looks like a ticket. Pressing it copies the code. */
export function Voucher({ code }: { code: string }) {
  const t = useTexts()

  async function copyCode() {
    if (await copy(code)) DropdownHolder.alert('success', t('promotionDetail.voucherCopied'))
  }

  return (
    <View style={styles.ticket}>
      <Notches style={styles.left} />
      <Notches style={styles.right} />
      <RumoraPressable onPress={copyCode} style={styles.row} {...generateTestLabel('copy-voucher')}>
        <RumoraText size={16} bold numberOfLines={1} style={styles.code}>
          {code}
        </RumoraText>
        <View style={styles.dots}>
          {[0, 1, 2, 3].map(dot => (
            <View key={dot} style={styles.dot} />
          ))}
        </View>
        <Icon name="copy-outline" size={Layout.tinyIconSize} color={Colors.rumoraRed} />
      </RumoraPressable>
    </View>
  )
}

const Notches = ({ style }: { style: object }) => (
  <View style={[styles.notches, style]}>
    {[0, 1, 2, 3].map(notch => (
      <View key={notch} style={styles.notch} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  ticket: { paddingVertical: Layout.baseMargin, paddingHorizontal: Layout.mediumMargin, backgroundColor: Colors.white },
  notches: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'space-around' },
  left: { left: -5 },
  right: { right: -5 },
  // A notch has the colour of the page, so that it looks like a hole in the ticket.
  notch: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.lightergray },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.baseMargin,
    height: 50,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.rumoraBackgroundRed,
  },
  code: { flex: 1, color: Colors.rumoraDarkred },
  dots: { gap: Layout.tinyMargin },
  dot: { width: 5, height: 5, borderRadius: 2.5, backgroundColor: Colors.white },
})
