import { StyleSheet } from 'react-native'

import { useTexts } from '@/core/texts/i18n'
import { getPhoto } from '@/platform/photos'
import type { Photo } from '@/platform/photos/types'

import { RumoraButton } from '../buttons/RumoraButton'
import { ListRow } from '../lists/ListRow'
import { Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import { DropdownHolder } from './DropdownHolder'
import { ModalBox } from './ModalBox'

interface PhotoChoiceProps {
  isOpen: boolean
  onClose: () => void
  onChoose: (photo: Photo) => unknown
  /** Tells the user what the photo is for. */
  title: string
}

/** Lets the user take a photo or choose one from the library, and passes it to `onChoose`. */
export function PhotoChoice({ isOpen, onClose, onChoose, title }: PhotoChoiceProps) {
  const t = useTexts()
  async function choose(source: 'camera' | 'library') {
    onClose()
    const photo = await getPhoto(source)
    if (photo === 'unreadable') DropdownHolder.alert('error', '', t('chat.addPhoto.unreadable'))
    else if (photo) onChoose(photo)
  }
  return (
    <ModalBox isOpen={isOpen} onClose={onClose} position="center" aria-label={title} style={styles.box}>
      <RumoraText role="heading" size={16} bold style={styles.title}>
        {title}
      </RumoraText>
      <ListRow
        icon="camera-outline"
        text={t('chat.addPhoto.takePhoto')}
        onPress={() => choose('camera')}
        accessibilityLabel="take-photo-button"
      />
      <ListRow
        icon="image-outline"
        text={t('chat.addPhoto.chooseGallery')}
        onPress={() => choose('library')}
        accessibilityLabel="choose-photo-button"
      />
      <RumoraButton
        type="text"
        caption={t('common.cancel')}
        onPress={onClose}
        style={styles.cancel}
        accessibilityLabel="cancel-button"
      />
    </ModalBox>
  )
}

const styles = StyleSheet.create({
  box: {
    width: '80%',
    borderRadius: Layout.mediumRadius,
    borderTopLeftRadius: Layout.mediumRadius,
    borderTopRightRadius: Layout.mediumRadius,
  },
  title: { padding: Layout.baseMargin, textAlign: 'center' },
  cancel: { alignSelf: 'flex-end' },
})
