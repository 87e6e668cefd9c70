/*
 * Renders the visits of different services as compact table rows, or a message when there are
 * none. `ServicesAddOnSchedule` maps the list to `VisitRow`, which looks up the service by the
 * visit's type to find its name and to decide about photos. Nothing is sorted or filtered, so the
 * rows keep the order of the given list.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { textColors } from '@/components/looks/textColors'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { dateOf, monthOf, yearOf } from '@/core/time/day'

import { inStayServices, serviceOfType } from './inStayServices'
import type { ServiceVisit } from './types'
import { VisitPhotosButton } from './VisitPhotosButton'

interface VisitListProps {
  /**
   * A missing list is treated like an empty one and shows the message.
   */
  visits?: ServiceVisit[]
  style?: StyleProp<ViewStyle>
}

/** The visits of all services during a stay, each with its time or "Done". */
export function ServicesAddOnSchedule({ visits = [], style }: VisitListProps) {
  const t = useTexts()
  const isEmpty = visits.length === 0
  return (
    <View style={style}>
      {isEmpty && (
        <RumoraText bold style={styles.message}>
          {t('addOn.notFound')}
        </RumoraText>
      )}
      {visits.map((visit, index) => (
        <VisitRow key={index} visit={visit} isFirst={index === 0} />
      ))}
    </View>
  )
}

/**
 * `isFirst` leaves out the top border, so lines appear between rows but not above the first.
 */
function VisitRow({ visit, isFirst }: { visit: ServiceVisit; isFirst: boolean }) {
  const t = useTexts()
  const { title, roomType, scheduleDate, scheduleTime, status, type, photos = [] } = visit
  // `visit` of the matching service is a translation key. A type without a known service falls
  // back to the title that came with the visit.
  const name = serviceOfType(type)?.visit
  const isDone = status === 'Done'
  // Photos need all three: a finished visit, the mite treatment type and at least one picture.
  // Photos on visits of another type are not offered here. In the date below, the day is padded to
  // two digits, so 5 becomes "05", while month and year appear as the helpers return them.
  const hasPhotos = isDone && type === inStayServices.tungau.taskType && photos.length > 0

  return (
    <View style={[styles.row, !isFirst && styles.ruled]}>
      <RumoraText size={12} bold numberOfLines={2} style={styles.title}>
        {name ? t(name) : title}
      </RumoraText>
      <RumoraText size={12} style={styles.room}>
        {roomType}
      </RumoraText>
      <RumoraText size={12} style={styles.date}>
        {`${String(dateOf(scheduleDate)).padStart(2, '0')}/${monthOf(scheduleDate)}/${yearOf(scheduleDate)}`}
      </RumoraText>
      <View style={styles.photos}>{hasPhotos && <VisitPhotosButton photos={photos} />}</View>
      <RumoraText size={12} bold={isDone} style={[styles.state, isDone && styles.done]}>
        {isDone ? t('stay.done') : scheduleTime}
      </RumoraText>
    </View>
  )
}

/**
 * All columns but the title have fixed widths, so they line up from row to row; the title takes
 * what is left.
 */
const styles = StyleSheet.create({
  message: { paddingVertical: Layout.smallMargin, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.tinyMargin, minHeight: 45 },
  ruled: { borderTopWidth: 1, borderColor: Colors.lightGray },
  title: { flex: 1 },
  room: { width: 28 },
  date: { width: 65 },
  photos: { width: 58 },
  state: { width: 52, textAlign: 'right' },
  done: { color: textColors.green },
})
