import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { FieldInput } from '@/components/fields/FieldInput'
import { FieldMessage } from '@/components/fields/FieldMessage'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { useTexts } from '@/core/texts/i18n'

interface CodeBarProps {
  code: string
  error: string
  isDisabled: boolean
  onType: (code: string) => void
  onApply: () => unknown
}

/** The field for the code of a coupon that is not in the list. */
export function CodeBar({ code, error, isDisabled, onType, onApply }: CodeBarProps) {
  const t = useTexts()
  const label = t('paymentPage.coupon.inputLabel')
  return (
    <View style={styles.bar}>
      <View style={styles.field}>
        <View style={[styles.line, error !== '' && styles.wrong]}>
          <FieldInput
            value={code}
            placeholder={label}
            aria-label={label}
            autoCapitalize="none"
            editable={!isDisabled}
            isWrong={error !== ''}
            onChangeText={onType}
            onSubmitEditing={onApply}
            accessibilityLabel="coupon-code"
            style={styles.input}
          />
          {code !== '' && (
            <RumoraPressable
              hitSlop={12}
              aria-label={t('common.Reset')}
              onPress={() => onType('')}
              {...generateTestLabel('clear-coupon-code')}
            >
              <Icon name="close-circle" size={Layout.tinyIconSize} color={Colors.dimgray} />
            </RumoraPressable>
          )}
        </View>
        <FieldMessage message={error} />
      </View>
      <RumoraButton
        caption={t('paymentPage.coupon.apply')}
        disabled={isDisabled}
        onPress={onApply}
        accessibilityLabel="apply-coupon"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
  },
  field: { flex: 1 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    height: Layout.controlHeight,
    borderBottomWidth: 1,
    borderColor: Colors.gray,
  },
  wrong: { borderColor: Colors.rumoraRed },
  input: { flex: 1, minWidth: 0, height: Layout.controlHeight },
})
