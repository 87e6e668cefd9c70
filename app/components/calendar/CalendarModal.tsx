import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { useTexts } from '@/core/texts/i18n'

import { lazySheet } from '../lazyScreen'
import { Colors } from '../looks/StyleConstants'
import { ModalBox } from '../overlays/ModalBox'

const LazyCalendar = lazySheet(async () => ({
  default: (await import('./CalendarContainer')).CalendarContainer,
}))

interface CalendarModalProps {
  isOpen: boolean
  onClose: () => void
  /** A `StayPicker`. */
  children: ReactNode
}

/** A full-screen modal for a date picker. */
export function CalendarModal(props: CalendarModalProps) {
  const t = useTexts()
  return (
    <ModalBox
      {...props}
      backdropPressToClose={false}
      swipeToClose={false}
      aria-label={t('common.selectDate')}
      style={styles.screen}
    />
  )
}

/** A picker for the first and the last day of a stay, or for a single day. Its code is loaded when it first opens. */
export function StayPicker(props: ComponentProps<typeof LazyCalendar>) {
  const t = useTexts()
  return (
    <LazyCalendar
      maxMonth={13}
      selectedBackgroundColor={Colors.rumoraRed}
      todayColor={Colors.rumoraRed}
      {...(props.datepickerType !== 'single' && {
        buttonColor: Colors.rumoraRed,
        placeHolderStart: t('searchBox.checkinDate'),
        placeHolderUntil: t('searchBox.checkoutDate'),
      })}
      {...props}
    />
  )
}

const styles = StyleSheet.create({
  screen: { height: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
})
