import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Layout } from '@/components/looks/StyleConstants'
import { ModalBox } from '@/components/overlays/ModalBox'
import { RumoraText } from '@/components/RumoraText'

interface ShortSheetProps {
  title: string
  titleSize?: 14 | 16
  isOpen: boolean
  onClose: () => void
  /** Whether a press outside the sheet closes it. */
  backdropPressToClose?: boolean
  children: ReactNode
}

/** A sheet with a question and a button for each answer. */
export function ShortSheet({
  title,
  titleSize = 16,
  isOpen,
  onClose,
  backdropPressToClose = true,
  children,
}: ShortSheetProps) {
  const { bottom } = useSafeAreaInsets()
  return (
    <ModalBox
      aria-label={title}
      isOpen={isOpen}
      onClose={onClose}
      swipeToClose={false}
      backdropPressToClose={backdropPressToClose}
      style={[styles.sheet, { height: SHEET_HEIGHT + bottom, paddingBottom: Layout.baseMargin + bottom }]}
    >
      <RumoraText role="heading" size={titleSize} bold style={styles.title}>
        {title}
      </RumoraText>
      {children}
    </ModalBox>
  )
}

const SHEET_HEIGHT = 290

const styles = StyleSheet.create({
  sheet: { justifyContent: 'center', gap: Layout.smallMargin, padding: Layout.baseMargin },
  title: { marginBottom: Layout.smallMargin, textAlign: 'center' },
})
