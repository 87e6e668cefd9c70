import { useState } from 'react'

import { AutocompleteHeader } from '../fields/AutocompleteHeader'
import type { NamedOption } from './findByWords'
import { RumoraScreen } from '../RumoraScreen'
import { TickList } from './TickList'
import { useKeyword } from '../fields/useKeyword'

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
  const { keyword, search, found } = useKeyword(options)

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
      <TickList options={found} isLoading={isLoading} ticked={ticked} onTick={setTicked} />
    </RumoraScreen>
  )
}
