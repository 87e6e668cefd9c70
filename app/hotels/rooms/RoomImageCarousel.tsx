import { StyleSheet } from 'react-native'

import { RumoraCarousel } from '@/components/carousel/RumoraCarousel'
import { PropertyImage } from '@/homes/PropertyImage'

interface RoomImageCarouselProps {
  /** Describes the photos for screen readers. */
  title: string
  images: string[]
  width: number
}

export const roomPhotoHeight = (width: number) => width * 0.561

export const RoomImageCarousel = ({ title, images, width }: RoomImageCarouselProps) => (
  <RumoraCarousel title={title} width={width} height={roomPhotoHeight(width)} loop loadMinimal showsPagination={false}>
    {(images.length > 0 ? images : [undefined]).map((image, index) => (
      <PropertyImage key={index} imageURI={image} style={styles.photo} />
    ))}
  </RumoraCarousel>
)

const styles = StyleSheet.create({ photo: { height: '100%' } })
