import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { FieldMessage } from '@/components/fields/FieldMessage'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { PhotoChoice } from '@/components/overlays/PhotoChoice'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

interface IdCardPhotoProps {
  /** The URL of the photo. */
  photo?: string
  /** Saves a new photo. Missing while the photo cannot be changed. */
  onSave?: (change: { idPhoto: string }) => unknown
  errorMessage?: string
}

/** The photo of the guest's identity card. Pressing it lets the guest choose another photo. */
export function IdCardPhoto({ photo, onSave, errorMessage = '' }: IdCardPhotoProps) {
  const t = useTexts()
  const [isChoosing, setIsChoosing] = useState(false)
  const name = t('myBookings.checkInForm.yourIdentity')
  const hint = t(photo ? 'checkIn.replacePhoto' : 'myBookings.checkInForm.uploadPhoto.format')
  return (
    <>
      <RumoraPressable
        {...generateTestLabel('id-card-photo')}
        aria-label={`${name}: ${hint}`}
        onPress={() => setIsChoosing(true)}
        disabled={!onSave}
        style={styles.box}
      >
        {photo ? (
          <RumoraImage source={photo} resizeMode="cover" style={styles.photo} />
        ) : (
          <Icon name="camera-outline" size={Layout.mediumIconSize} color={Colors.dimgray} />
        )}
        {(!photo || onSave) && (
          <RumoraText size={12} style={styles.hint}>
            {hint}
          </RumoraText>
        )}
      </RumoraPressable>
      <FieldMessage message={errorMessage} />
      <PhotoChoice
        isOpen={isChoosing}
        onClose={() => setIsChoosing(false)}
        onChoose={({ base64 }) => onSave?.({ idPhoto: base64 })}
        title={name}
      />
    </>
  )
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.tinyMargin,
    minHeight: 100,
    padding: Layout.smallMargin,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: Layout.baseRadius,
    borderColor: Colors.dimgray,
  },
  photo: { width: 150, height: 100, borderRadius: Layout.baseRadius, backgroundColor: Colors.bgGray },
  hint: { color: Colors.dimgray, textAlign: 'center' },
})
