import { StyleSheet } from 'react-native'

import { KeywordInput } from '@/components/fields/KeywordInput'
import { Colors, Layout } from '@/components/looks/StyleConstants'

interface KeywordBoxProps {
  text: string
  placeholder: string
  onChange: (text: string) => void
}

export const KeywordBox = ({ text, placeholder, onChange }: KeywordBoxProps) => (
  <KeywordInput
    keyword={text}
    placeholder={placeholder}
    onChangeKeyword={onChange}
    onClearKeyword={() => onChange('')}
    selectTextOnFocus
    style={styles.box}
  />
)

const styles = StyleSheet.create({
  box: {
    marginTop: Layout.smallMargin,
    marginBottom: Layout.tinyMargin,
    marginHorizontal: Layout.baseMargin,
    paddingHorizontal: 0,
    borderBottomWidth: 1,
    borderRadius: 0,
    borderColor: Colors.gray,
  },
})
