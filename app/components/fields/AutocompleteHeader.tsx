import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { useTexts } from '@/core/texts/i18n'

import { RumoraPressable } from '../buttons/RumoraPressable'
import { generateTestLabel } from '../generateTestLabel'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import { KeywordInput, type KeywordInputProps } from './KeywordInput'

interface AutocompleteHeaderProps extends Omit<KeywordInputProps, 'style'> {
  closeText?: string
  onClose: () => void
}

/** A header with a search field and a close button. */
export function AutocompleteHeader({ closeText, onClose, ...input }: AutocompleteHeaderProps) {
  const t = useTexts()
  return (
    <SafeAreaView edges={['top']} style={styles.strip}>
      <View style={styles.bar}>
        <KeywordInput {...input} style={styles.input} />
        <RumoraPressable {...generateTestLabel('close-button')} onPress={onClose} style={styles.close}>
          <RumoraText size={16} style={styles.closeText}>
            {closeText ?? t('common.Close')}
          </RumoraText>
        </RumoraPressable>
      </View>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  strip: { backgroundColor: Colors.rumoraRed },
  bar: { flexDirection: 'row', alignItems: 'center', height: 65, paddingLeft: Layout.baseMargin },
  input: { flex: 1 },
  close: { justifyContent: 'center', height: Layout.controlHeight, paddingHorizontal: Layout.baseMargin },
  closeText: { color: Colors.white },
})
