import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { useTexts } from '@/core/texts/i18n'

import { CustomActivityIndicator } from '../CustomActivityIndicator'
import { lazySheet } from '../lazyScreen'
import { Colors } from '../looks/StyleConstants'
import { ModalBox } from '../overlays/ModalBox'
import { DatepickerHeader } from './DatepickerHeader'

const LazyCalendar = lazySheet(
  async () => ({ default: (await import('./CalendarContainer')).CalendarContainer }),
  ({ onClose }) => <ComingCalendar onClose={onClose} />,
)

/** A spinner with a close button, because the modal cannot be closed in any other way. */
function ComingCalendar({ onClose }: { onClose?: () => void }) {
  const t = useTexts()
  return (
    <SafeAreaView edges={['top']} style={styles.coming}>
      <DatepickerHeader left={{ text: t('common.Close'), onPress: onClose, accessibilityLabel: 'close-button' }} />
      <CustomActivityIndicator />
    </SafeAreaView>
  )
}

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
  coming: { flex: 1 },
  screen: { height: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
})
