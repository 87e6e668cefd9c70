import { StyleSheet } from 'react-native'

import { Picture } from '@/platform/picture'
import { RumoraCarousel } from '@/results/shared/RumoraCarousel'

interface RoomImageCarouselProps {
  /** What they show. */
  title: string
  images: string[]
  width: number
}

/** How high a photo of a room is, by its width. */
const SHAPE = 0.561

export const RoomImageCarousel = ({ title, images, width }: RoomImageCarouselProps) => (
  <RumoraCarousel title={title} width={width} height={width * SHAPE} loop loadMinimal showsPagination={false}>
    {images.map((image, index) => (
      <Picture key={index} source={image} contentFit="cover" style={styles.photo} />
    ))}
  </RumoraCarousel>
)

const styles = StyleSheet.create({ photo: { width: '100%', height: '100%' } })
