import { View } from 'react-native'

import { RumoraCarousel } from '@/components/carousel/RumoraCarousel'
import { ZoomView } from '@/components/carousel/ZoomView'
import { MediaWindow } from '@/components/overlays/MediaWindow'
import { useColumnWidth } from '@/components/PhoneColumn'
import { useTexts } from '@/core/texts/i18n'
import { Picture } from '@/platform/picture'

import type { ChatImage } from './messageList'

interface ChatGalleryProps {
  images: ChatImage[]
  /** The id of the picture that is shown first. */
  first: string
  isOpen: boolean
  onClose: () => void
  onHidden: () => void
}

export function ChatGallery({ images, first, isOpen, onClose, onHidden }: ChatGalleryProps) {
  const t = useTexts()
  const width = useColumnWidth()
  return (
    <MediaWindow title={t('chat.media')} isOpen={isOpen} onClose={onClose} onHidden={onHidden}>
      {height => (
        <View style={{ width }}>
          <RumoraCarousel
            title={t('chat.media')}
            height={height}
            firstIndex={Math.max(
              0,
              images.findIndex(({ id }) => id === first),
            )}
            takesFocus
            loadMinimal
            showsPagination={false}
          >
            {images.map(({ id, uri }) => (
              <ZoomView key={id} onPullAway={onClose}>
                <Picture source={uri} alt={t('chat.photo')} contentFit="contain" style={{ width, height }} />
              </ZoomView>
            ))}
          </RumoraCarousel>
        </View>
      )}
    </MediaWindow>
  )
}
