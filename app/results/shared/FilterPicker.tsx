import { useState } from 'react'

import { AutocompleteHeader } from '@/components/fields/AutocompleteHeader'
import { useKeyword } from '@/components/fields/useKeyword'
import type { NamedOption } from '@/components/lists/findByWords'
import { RumoraScreen } from '@/components/RumoraScreen'
import { NavigationService } from '@/core/navigation'

import { TickList } from './TickList'

interface FilterPickerProps {
  options: NamedOption[]
  isLoading?: boolean
  /** The ids that are ticked at first. */
  selected: string[]
  placeholder: string
  /** Called with the ids that are ticked in the end. */
  onClose: (selected: string[]) => void
}

/** A screen on which any number of entries can be ticked. It closes itself. */
export const FilterPicker = ({ options, onClose, ...props }: FilterPickerProps) => (
  <RumoraScreen forceInset={{ top: 'never' }}>
    <SearchedTicks
      {...useKeyword(options)}
      {...props}
      onClose={selected => NavigationService.goBack() && onClose(selected)}
    />
  </RumoraScreen>
)

type SearchedTicksProps = Omit<FilterPickerProps, 'options'> & ReturnType<typeof useKeyword>

/** A searchable list of entries to tick. The owner has the keyword, and can keep it after the list has closed. */
export function SearchedTicks({
  keyword,
  search,
  found,
  isLoading,
  selected,
  placeholder,
  onClose,
}: SearchedTicksProps) {
  const [ticked, setTicked] = useState(selected)
  return (
    <>
      <AutocompleteHeader
        keyword={keyword}
        placeholder={placeholder}
        onChangeKeyword={search}
        onClearKeyword={() => search('')}
        onClose={() => onClose(ticked)}
      />
      <TickList options={found} isLoading={isLoading} ticked={ticked} onTick={setTicked} />
    </>
  )
}
