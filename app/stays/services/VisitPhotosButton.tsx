/*
 * Renders a small button that opens the photos of a visit in the app's image gallery.
 */
import { StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import type { ServiceVisit } from './types'

/**
 * Does not check for an empty list; both schedules render it only for finished visits with at
 * least one photo.
 */
export function VisitPhotosButton({ photos }: { photos: NonNullable<ServiceVisit['photos']> }) {
  const t = useTexts()

  // The gallery expects its own field names, so each photo is mapped: its URL becomes
  // `c_largeUrl`, and its upload time is shown as the description. The mapping runs on press, so
  // rendering a long schedule does not build these lists.
  const showPhotos = () =>
    NavigationService.navigate('imageGalleryModal', {
      title: t('common.ViewPhotos'),
      images: photos.map(({ imageUrl, uploadTime }) => ({ c_largeUrl: imageUrl, imageDescription: uploadTime })),
    })

  return (
    <RumoraPressable
      {...generateTestLabel('visit-photos')}
      onPress={showPhotos}
      hitSlop={Layout.smallMargin}
      style={styles.button}
    >
      <Icon name="camera-outline" size={15} color={Colors.rumoraDarkgray} />
      <RumoraText size={12}>{t('common.View')}</RumoraText>
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.tinyMargin,
    height: 25,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.lightergray,
  },
})
