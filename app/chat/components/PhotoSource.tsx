import { RumoraButton } from '@/components/RumoraButton'
import { useTexts } from '@/core/texts/i18n'
import { getPhoto } from '@/platform/photos'
import type { Photo } from '@/platform/photos/types'

import { ShortSheet } from './ShortSheet'

interface PhotoSourceProps {
  isOpen: boolean
  onClose: () => void
  onPhoto: (photo: Photo) => void
}

/** Asks where the photo comes from, and gets it. */
export function PhotoSource({ isOpen, onClose, onPhoto }: PhotoSourceProps) {
  const t = useTexts()

  function choose(source: 'camera' | 'library') {
    onClose()
    void getPhoto(source).then(photo => photo && onPhoto(photo))
  }

  return (
    <ShortSheet title={t('chat.addPhoto.label')} isOpen={isOpen} onClose={onClose}>
      <RumoraButton
        type="bordered"
        caption={t('chat.addPhoto.takePhoto')}
        onPress={() => choose('camera')}
        accessibilityLabel="take-photo-button"
      />
      <RumoraButton
        type="bordered"
        caption={t('chat.addPhoto.chooseGallery')}
        onPress={() => choose('library')}
        accessibilityLabel="choose-photo-button"
      />
      <RumoraButton type="text" caption={t('common.cancel')} onPress={onClose} accessibilityLabel="cancel-button" />
    </ShortSheet>
  )
}
