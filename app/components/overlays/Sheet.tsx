import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useTexts } from '@/core/texts/i18n'
import { withoutCapitals } from '@/core/titleCase'

import { RumoraPressable } from '../buttons/RumoraPressable'
import { generateTestLabel } from '../generateTestLabel'
import { Icon } from '../Icon'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import { ModalBox, type ModalBoxProps } from './ModalBox'

interface SheetProps extends ModalBoxProps {
  title?: string
  /** Shown instead of the row with the title and the close button. Null removes the row. */
  header?: ReactNode
}

/** A box with a handle that slides in from an edge. It is as high as its content, but at most 80 % of the screen. */
export function Sheet({ title = '', header, children, ...props }: SheetProps) {
  const { top, bottom } = useSafeAreaInsets()
  const paddingTop = props.position === 'top' ? top : 0
  return (
    <ModalBox
      aria-label={withoutCapitals(title)}
      {...props}
      style={[styles.sheet, { paddingTop, paddingBottom: bottom }, props.style]}
    >
      <View style={styles.handle} />
      {header === undefined && title ? <SheetHeader title={title} onClose={props.onClose} /> : header}
      {children}
    </ModalBox>
  )
}

Sheet.handleHeight = 20

function SheetHeader({ title, onClose }: { title: string; onClose: () => void }) {
  const t = useTexts()
  return (
    <View style={styles.header}>
      <RumoraText role="heading" size={16} bold numberOfLines={1} style={styles.title}>
        {title}
      </RumoraText>
      <RumoraPressable
        style={styles.close}
        hitSlop={7}
        onPress={onClose}
        aria-label={t('common.Close')}
        {...generateTestLabel('close-sheet-button')}
      >
        <Icon name="close" size={Layout.tinyIconSize} color={Colors.rumoraDarkergray} />
      </RumoraPressable>
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: { maxHeight: '80%' },
  handle: {
    alignSelf: 'center',
    width: 50,
    height: 4,
    marginTop: Layout.smallMargin,
    marginBottom: Sheet.handleHeight - Layout.smallMargin - 4,
    borderRadius: 2,
    backgroundColor: Colors.gray,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    height: 50,
    paddingHorizontal: Layout.baseMargin,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
  },
  title: { flex: 1 },
  close: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.bgGray,
  },
})
