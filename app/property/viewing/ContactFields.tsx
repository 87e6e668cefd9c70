import { StyleSheet, View } from 'react-native'

import { RumoraTextInput } from '@/components/fields/RumoraTextInput'
import type { useForm } from '@/components/fields/useForm'
import { Layout } from '@/components/looks/StyleConstants'
import { useTexts } from '@/core/texts/i18n'

import type { Contact } from './useContact'

interface ContactFieldsProps {
  contact: Contact
  change: (changes: Partial<Contact>) => void
  field: ReturnType<typeof useForm<keyof Contact>>['field']
}

export function ContactFields({ contact, change, field }: ContactFieldsProps) {
  const t = useTexts()
  return (
    <View style={styles.fields}>
      <RumoraTextInput
        label={t('common.name')}
        value={contact.name}
        autoComplete="name"
        {...field('name', name => change({ name }))}
        accessibilityLabel="name-input"
      />
      <RumoraTextInput
        label={t('requestViewing.email')}
        value={contact.email}
        autoComplete="email"
        autoCapitalize="none"
        keyboardType="email-address"
        {...field('email', email => change({ email }))}
        accessibilityLabel="email-input"
      />
      <RumoraTextInput
        label={t('common.phone')}
        value={contact.phone}
        autoComplete="tel"
        keyboardType="phone-pad"
        {...field('phone', phone => change({ phone }))}
        accessibilityLabel="phone-input"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  // Aligns the fields with the text of the fields above, which have an icon.
  fields: { gap: Layout.baseMargin, paddingLeft: 50 },
})
