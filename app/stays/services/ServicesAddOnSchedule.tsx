import Ionicons from '@expo/vector-icons/Ionicons'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraPressable } from '@/components/RumoraPressable'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { wordColors } from '@/components/wordColors'
import { dateOf, monthOf, yearOf } from '@/core/day'
import { NavigationService } from '@/core/navigation'
import { useTexts, type PlainTextKey } from '@/core/texts/i18n'

import type { ServiceVisit } from './types'

interface ServicesAddOnScheduleProps {
  servicesAddOnSchedule?: ServiceVisit[]
  isLoading?: boolean
  style?: StyleProp<ViewStyle>
}

/** The visits during a stay, with their results. */
export function ServicesAddOnSchedule({ servicesAddOnSchedule = [], isLoading, style }: ServicesAddOnScheduleProps) {
  const t = useTexts()
  const isEmpty = servicesAddOnSchedule.length === 0
  return (
    <View style={style}>
      {isLoading && <RumoraText style={styles.message}>{t('addOn.loadingSchedule')}</RumoraText>}
      {!isLoading && isEmpty && (
        <RumoraText bold style={styles.message}>
          {t('addOn.notFound')}
        </RumoraText>
      )}
      {!isLoading &&
        servicesAddOnSchedule.map((visit, index) => <VisitRow key={index} visit={visit} isFirst={index === 0} />)}
    </View>
  )
}

/** By the backend's names. */
const serviceNames: Record<string, PlainTextKey | undefined> = {
  cleaning: 'addOn.cleaning.name',
  'cleaning ac': 'serviceAC.name',
  'tungau treatment': 'addOn.mites.title',
}

function VisitRow({ visit, isFirst }: { visit: ServiceVisit; isFirst: boolean }) {
  const t = useTexts()
  const { title, roomType, scheduleDate, scheduleTime, status, type, photos = [] } = visit
  const name = serviceNames[type ?? '']
  const isDone = status === 'Done'
  const hasPhotos = isDone && type === 'tungau treatment' && photos.length > 0

  const showPhotos = () =>
    NavigationService.navigate('imageGalleryModal', {
      title: t('stay.viewPhotos'),
      images: photos.map(({ imageUrl, uploadTime }) => ({ c_largeUrl: imageUrl, imageDescription: uploadTime })),
    })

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
      <View style={styles.photos}>
        {hasPhotos && (
          <RumoraPressable
            {...generateTestLabel('visit-photos')}
            onPress={showPhotos}
            hitSlop={Layout.smallMargin}
            style={styles.button}
          >
            <Ionicons name="camera-outline" size={15} color={Colors.rumoraDarkgray} />
            <RumoraText size={12}>{t('common.View')}</RumoraText>
          </RumoraPressable>
        )}
      </View>
      <RumoraText size={12} bold={isDone} style={[styles.state, isDone && styles.done]}>
        {isDone ? t('stay.done') : scheduleTime}
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  message: { paddingVertical: Layout.smallMargin, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.tinyMargin, minHeight: 45 },
  ruled: { borderTopWidth: 1, borderColor: Colors.lightGray },
  title: { flex: 1 },
  room: { width: 28 },
  date: { width: 65 },
  photos: { width: 58 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.tinyMargin,
    height: 25,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.lightergray,
  },
  state: { width: 52, textAlign: 'right' },
  done: { color: wordColors.green },
})
