import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { useTexts } from '@/core/texts/i18n'

import { RumoraPressable } from '../buttons/RumoraPressable'
import { generateTestLabel } from '../generateTestLabel'
import { Icon } from '../Icon'
import { Colors, Layout } from '../looks/StyleConstants'
import { FieldInput, type FieldInputProps } from './FieldInput'

export interface KeywordInputProps extends Pick<FieldInputProps, 'autoFocus' | 'selectTextOnFocus'> {
  keyword?: string
  placeholder: string
  onChangeKeyword: (keyword: string) => void
  onClearKeyword: () => void
  style?: StyleProp<ViewStyle>
}

/** A white search field. */
export function KeywordInput({
  keyword = '',
  placeholder,
  onChangeKeyword,
  onClearKeyword,
  style,
  ...focus
}: KeywordInputProps) {
  const t = useTexts()
  return (
    <View style={[styles.box, style]}>
      <Icon name="search-outline" size={Layout.tinyIconSize} color={Colors.dimgray} />
      <FieldInput
        {...focus}
        value={keyword}
        placeholder={placeholder}
        aria-label={placeholder}
        autoCapitalize="words"
        clearButtonMode="while-editing"
        onChangeText={onChangeKeyword}
        accessibilityLabel="keyword-input"
        style={styles.input}
      />
      {keyword !== '' && !Layout.isIOS && (
        <RumoraPressable
          {...generateTestLabel('clear-button')}
          aria-label={t('common.Reset')}
          onPress={onClearKeyword}
          hitSlop={12}
        >
          <Icon name="close-circle" size={Layout.tinyIconSize} color={Colors.dimgray} />
        </RumoraPressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    height: Layout.controlHeight,
    paddingHorizontal: Layout.smallMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.white,
  },
  input: { flex: 1, minWidth: 0, height: Layout.controlHeight },
})
