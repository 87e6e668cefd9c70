import { StyleSheet } from 'react-native'

import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraPressable } from '@/components/RumoraPressable'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraTab, TabPage } from '@/components/RumoraTab'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { useTexts } from '@/core/texts/i18n'

import { ActiveBookings } from '../components/ActiveBookings'
import { HistoryBookings } from '../components/HistoryBookings'

/** What the guest has booked: what is to come, and what is over. */
export default function MyBookingsScreen() {
  const t = useTexts()
  return (
    <RumoraScreen>
      <RumoraTab
        customTabContainerStyle={styles.strip}
        customTab={({ id, title, isSelected, onChangeTab }) => (
          <RumoraPressable
            {...generateTestLabel(`${id}-tab`)}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onChangeTab(id)}
            pressedOpacity={1}
            style={[styles.half, isSelected && styles.selected]}
          >
            <RumoraText bold numberOfLines={1} style={isSelected ? styles.selectedText : styles.text}>
              {title}
            </RumoraText>
          </RumoraPressable>
        )}
      >
        <TabPage id="activeBooking" title={t('myBookings.activeBooking')}>
          <ActiveBookings />
        </TabPage>
        <TabPage id="bookingHistory" title={t('myBookings.bookingHistory')}>
          <HistoryBookings />
        </TabPage>
      </RumoraTab>
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    margin: Layout.baseMargin,
    marginBottom: 0,
    padding: Layout.tinyMargin,
    borderRadius: Layout.mediumRadius,
    backgroundColor: '#F2F2F2',
  },
  half: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: Layout.controlHeight,
    borderRadius: Layout.baseRadius,
  },
  selected: { backgroundColor: Colors.white, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.1)' },
  text: { color: Colors.dimgray },
  selectedText: { color: Colors.rumoraDarkred },
})
