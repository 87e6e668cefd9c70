import Ionicons from '@expo/vector-icons/Ionicons'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { useTexts } from '@/core/i18n'

import { FieldInput } from './FieldInput'
import { generateTestLabel } from './generateTestLabel'
import { RumoraPressable } from './RumoraPressable'
import { RumoraText } from './RumoraText'
import { Colors, Layout } from './StyleConstants'

interface AutocompleteHeaderProps {
  keyword?: string
  placeholder: string
  onChangeKeyword: (keyword: string) => void
  onClearKeyword: () => void
  onClose: () => void
}

/** The header of a screen that one searches in. */
export function AutocompleteHeader({
  keyword = '',
  placeholder,
  onChangeKeyword,
  onClearKeyword,
  onClose,
}: AutocompleteHeaderProps) {
  const t = useTexts()
  return (
    <SafeAreaView edges={['top']} style={styles.strip}>
      <View style={styles.bar}>
        <View style={styles.box}>
          <Ionicons name="search-outline" size={Layout.tinyIconSize} color={Colors.dimgray} />
          <FieldInput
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
              <Ionicons name="close-circle" size={Layout.tinyIconSize} color={Colors.dimgray} />
            </RumoraPressable>
          )}
        </View>
        <RumoraPressable {...generateTestLabel('close-button')} onPress={onClose} style={styles.close}>
          <RumoraText size={16} style={styles.closeText}>
            Close
          </RumoraText>
        </RumoraPressable>
      </View>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  strip: { backgroundColor: Colors.rumoraRed },
  bar: { flexDirection: 'row', alignItems: 'center', height: 65, paddingLeft: Layout.baseMargin },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: Layout.controlHeight,
    paddingHorizontal: Layout.smallMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.white,
  },
  input: { flex: 1, minWidth: 0, height: Layout.controlHeight, paddingHorizontal: Layout.smallMargin },
  close: { justifyContent: 'center', height: Layout.controlHeight, paddingHorizontal: Layout.baseMargin },
  closeText: { color: Colors.white },
})
