import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'

import { dismissKeyboard } from '@/platform/keyboard'

import { AutocompleteHeader } from './AutocompleteHeader'
import { Divider } from './Divider'
import { findByWords, type NamedOption } from './findByWords'
import { RumoraCheckbox } from './RumoraCheckbox'
import { RumoraList } from './RumoraList'
import { RumoraScreen } from './RumoraScreen'
import { Colors, Layout } from './StyleConstants'

interface FilterPickerProps {
  options: NamedOption[]
  isLoading?: boolean
  /** The ids that are ticked at first. */
  selected: string[]
  placeholder: string
  /** Takes the ids that are ticked now. */
  onClose: (selected: string[]) => void
}

/** A whole screen to tick any number of entries of a long list. */
export function FilterPicker({ options, isLoading, selected, placeholder, onClose }: FilterPickerProps) {
  const [ticked, setTicked] = useState(selected)
  const [keyword, setKeyword] = useState('')
  const [searched, setSearched] = useState('')

  useEffect(() => {
    const timer = setTimeout(() => setSearched(keyword), 200)
    return () => clearTimeout(timer)
  }, [keyword])

  function search(text: string) {
    setKeyword(text)
    if (text === '') setSearched('')
  }

  function toggle(id: string) {
    dismissKeyboard()
    setTicked(ticked.includes(id) ? ticked.filter(other => other !== id) : [...ticked, id])
  }

  const header = (
    <AutocompleteHeader
      keyword={keyword}
      placeholder={placeholder}
      onChangeKeyword={search}
      onClearKeyword={() => search('')}
      onClose={() => onClose(ticked)}
    />
  )

  return (
    <RumoraScreen header={header}>
      <RumoraList
        data={findByWords(options, searched)}
        isLoading={isLoading}
        initialListSize={20}
        renderSeparator={() => <Divider size="tiny" color={Colors.lightGray} />}
        renderRow={({ item: { id, name } }) => (
          <RumoraCheckbox
            label={name}
            position="right"
            checked={ticked.includes(id)}
            onChange={() => toggle(id)}
            containerStyle={styles.row}
            accessibilityLabel={`${id}-option`}
          />
        )}
      />
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: Layout.baseMargin },
})
