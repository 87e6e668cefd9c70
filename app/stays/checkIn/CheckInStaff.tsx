import { StyleSheet, View } from 'react-native'

import { CallStaffButton } from '@/chat/shared/CallStaffButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import { CardFailure } from '../components/CardFailure'
import { ChatIcon } from '../staff/ChatIcon'
import { StaffPhoto } from '../staff/StaffPhoto'
import type { OpsData } from '../types'

interface CheckInStaffProps {
  /** Missing if loading failed. */
  staff?: OpsData
  /** Why the staff member could not be loaded. */
  failure?: string
  bookingGenId: string
  time?: string
  onRetry: () => unknown
}

/** The staff member who hands over the key, or some notes while nobody is assigned. */
export function CheckInStaff({ staff, failure, bookingGenId, time, onRetry }: CheckInStaffProps) {
  const t = useTexts()
  const { staffName, staffPhoto } = staff ?? {}
  const isKnown = staff !== undefined && Object.keys(staff).length > 0
  return (
    <>
      <View style={styles.row}>
        <StaffPhoto photo={staffPhoto} size={35} />
        <View style={styles.words}>
          <RumoraText bold>{isKnown ? staffName : '-'}</RumoraText>
          {isKnown && time && (
            <RumoraText size={12} style={styles.quiet}>
              {t('myBookings.checkInForm.roomBoy.iWillHelp', { checkinTime: time })}
            </RumoraText>
          )}
          {staff && !isKnown && (
            <RumoraText size={12} style={[styles.quiet, styles.slanted]}>
              {t('checkIn.noStaff')}
            </RumoraText>
          )}
        </View>
        <CallStaffButton staff={staff ?? {}} bookingGenId={bookingGenId} />
        <View style={styles.lastIcon}>
          <ChatIcon to={isKnown ? 'chat' : 'question'} />
        </View>
      </View>
      {staff && !isKnown && <Notes />}
      {failure !== undefined && (
        <View style={styles.notes}>
          <CardFailure reason={failure} onRetry={onRetry} />
        </View>
      )}
    </>
  )
}

function Notes() {
  const t = useTexts()
  const notes = [
    t('checkIn.notes.phone'),
    t('checkIn.notes.lookAgain'),
    <>
      {t('checkIn.notes.account.before')}
      <RumoraText bold style={styles.place}>
        {t('checkIn.notes.account.place')}
      </RumoraText>
      {t('checkIn.notes.account.after')}
    </>,
    t('checkIn.notes.chat'),
  ]
  return (
    <View style={styles.notes}>
      {notes.map((note, index) => (
        <RumoraText key={index}>
          {index + 1}. {note}
        </RumoraText>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  words: { flex: 1 },
  quiet: { color: Colors.dimgray },
  slanted: { fontStyle: 'italic' },
  // Aligns the icon with the edge of the card, although its touch area is larger.
  lastIcon: { marginRight: -Layout.smallMargin },
  notes: { gap: Layout.tinyMargin, marginTop: Layout.smallMargin },
  place: { color: Colors.rumoraDarkred },
})
