import { StyleSheet, View } from 'react-native'

import { FieldMessage } from '@/components/fields/FieldMessage'
import { RumoraCheckbox } from '@/components/fields/RumoraCheckbox'
import { RumoraTextboxPicker } from '@/components/fields/RumoraTextboxPicker'
import { RumoraTextInput } from '@/components/fields/RumoraTextInput'
import { backendText } from '@/core/texts/backendText'
import { useLocale, useTexts } from '@/core/texts/i18n'

import { Help } from './ArrivalFields'
import { FormSection } from './FormSection'
import { OTHER_MODIFICATION } from './guestAnswers'
import type { GuestFormFields } from './useGuestForm'

/** The fields for modifications that the guest wants to make to the home. */
export function ModificationFields({ guestForm }: { guestForm: GuestFormFields }) {
  const t = useTexts()
  const locale = useLocale()
  const { form, questions, fields, chosen, change } = guestForm
  const { propertyModificationData: wanted } = form

  function toggle(id: string, text: string) {
    const others = Object.fromEntries(Object.entries(wanted).filter(([key]) => key !== id))
    const isNew = !(id in wanted)
    change({ propertyModificationData: { ...others, ...(isNew && { [id]: id === OTHER_MODIFICATION ? '' : text }) } })
  }

  if (questions.modifications.length === 0) return null
  const notes = [1, 2, 3] as const
  return (
    <FormSection>
      <View {...fields.place('propertyModificationValue')}>
        <RumoraTextboxPicker
          label={t('guestInfoPage.propertyModification.label')}
          accessibilityLabel="modification-picker-box"
          {...chosen('propertyModificationValue')}
        />
        <Help html={`<ul>${notes.map(note => t(`guestInfoPage.propertyModification.desc${note}`)).join('')}</ul>`} />
      </View>
      {form.propertyModificationValue === 'Yes' && (
        <View {...fields.place('propertyModification')}>
          {questions.modifications.map(({ _id: id, descriptionEn, descriptionId }) => {
            const text = backendText({ en: descriptionEn, id: descriptionId }, locale)
            return (
              <RumoraCheckbox
                key={id}
                label={text}
                labelLines={2}
                checked={id in wanted}
                onChange={() => toggle(id, text)}
                accessibilityLabel={`modification-${id}`}
              />
            )
          })}
          {OTHER_MODIFICATION in wanted && (
            <RumoraTextInput
              label={t('guestInfoPage.propertyModification.other')}
              value={wanted[OTHER_MODIFICATION]}
              multiline
              numberOfLines={5}
              maxLength={150}
              autoCapitalize="none"
              textInputStyle={styles.other}
              accessibilityLabel="other-modification-input"
              {...fields.field('propertyModificationOther', text =>
                change({ propertyModificationData: { ...wanted, [OTHER_MODIFICATION]: text } }),
              )}
            />
          )}
          <FieldMessage message={fields.errors.propertyModification ?? ''} />
        </View>
      )}
    </FormSection>
  )
}

const styles = StyleSheet.create({ other: { height: 120, textAlignVertical: 'top' } })
