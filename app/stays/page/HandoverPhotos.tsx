import { ScrollView, StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import { CardRule, CardTitle, StayCard } from '../components/StayCard'

export function HandoverPhotos({ photos }: { photos: string[] }) {
  const t = useTexts()
  const title = t('myBookings.BAST')
  return (
    <StayCard>
      <CardTitle icon="images-outline" text={title} />
      <CardRule />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.photos}
      >
        {photos.map((photo, index) => (
          <RumoraPressable
            key={index}
            {...generateTestLabel(`handover-photo-${index + 1}`)}
            aria-label={`${title} ${index + 1}`}
            onPress={() => NavigationService.navigate('imageGalleryModal', { title, images: photos })}
          >
            <RumoraImage source={photo} style={styles.photo} />
          </RumoraPressable>
        ))}
      </ScrollView>
    </StayCard>
  )
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -Layout.baseMargin },
  photos: { gap: Layout.smallMargin, paddingHorizontal: Layout.baseMargin },
  photo: { width: 150, height: 100, borderRadius: Layout.baseRadius, backgroundColor: Colors.bgGray },
})
