import { StyleSheet } from 'react-native'

import { useTexts } from '@/core/texts/i18n'
import { getPhoto } from '@/platform/photos'
import type { Photo } from '@/platform/photos/types'

import { ListRow } from '../lists/ListRow'
import { RumoraButton } from '../RumoraButton'
import { Layout } from '../StyleConstants'
import { ModalBox } from './ModalBox'

interface PhotoChoiceProps {
  isOpen: boolean
  onClose: () => void
  onChoose: (photo: Photo) => unknown
  /** What the photo is of. */
  'aria-label': string
}

/** Asks where a photo comes from, and gets it. */
export function PhotoChoice({ isOpen, onClose, onChoose, 'aria-label': label }: PhotoChoiceProps) {
  const t = useTexts()
  async function choose(source: 'camera' | 'library') {
    onClose()
    const photo = await getPhoto(source)
    if (photo) onChoose(photo)
  }
  return (
    <ModalBox isOpen={isOpen} onClose={onClose} position="center" aria-label={label} style={styles.box}>
      <ListRow
        icon="camera-outline"
        text={t('chat.addPhoto.takePhoto')}
        onPress={() => choose('camera')}
        accessibilityLabel="take-photo"
      />
      <ListRow
        icon="image-outline"
        text={t('chat.addPhoto.chooseGallery')}
        onPress={() => choose('library')}
        accessibilityLabel="choose-photo"
      />
      <RumoraButton
        type="text"
        noFormatting
        caption={t('common.Cancel')}
        onPress={onClose}
        style={styles.cancel}
        accessibilityLabel="cancel-photo"
      />
    </ModalBox>
  )
}

const styles = StyleSheet.create({
  box: {
    width: '80%',
    paddingTop: Layout.tinyMargin,
    borderRadius: Layout.mediumRadius,
    borderTopLeftRadius: Layout.mediumRadius,
    borderTopRightRadius: Layout.mediumRadius,
  },
  cancel: { alignSelf: 'flex-end' },
})
