import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import type { BookingRecord } from '../types'

/** The documents of a booking. For a partner hotel, the only document is a voucher. */
export function StayDocuments({ booking, isNetwork }: { booking: BookingRecord; isNetwork: boolean }) {
  const t = useTexts()
  const { hotel, invoice, voucherCustomer } = booking
  const own = [
    { label: t('common.unitFacility'), url: hotel?.pdfInventories },
    { label: t('common.quickGuide'), url: hotel?.pdfQuickGuide },
    { label: t('stay.invoice'), url: invoice },
  ]
  const papers = [...(isNetwork ? [] : own), { label: t('stay.voucher'), url: voucherCustomer }]
  const available = papers.flatMap(({ label, url }) => (url ? [{ title: label, url }] : []))
  if (available.length === 0) return null
  return (
    <View style={styles.papers}>
      {available.map(paper => (
        <RumoraButton
          key={paper.title}
          type="bordered"
          icon="file-pdf-o"
          caption={paper.title}
          noFormatting
          onPress={() => NavigationService.navigate('contractModal', paper)}
          style={styles.paper}
          accessibilityLabel="open-document"
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  papers: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Layout.smallMargin,
    paddingTop: Layout.baseMargin,
    borderTopWidth: 1,
    borderColor: Colors.lightGray,
  },
  paper: { flexGrow: 1, minWidth: '45%', paddingHorizontal: Layout.tinyMargin, backgroundColor: Colors.white },
})
