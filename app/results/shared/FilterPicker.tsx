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
  /** The ids of the initially ticked options. */
  selected: string[]
  placeholder: string
  /** Called with the ids of the ticked options. */
  onClose: (selected: string[]) => void
}

/** A screen with a searchable list of options to tick. */
export const FilterPicker = ({ options, onClose, ...props }: FilterPickerProps) => (
  <RumoraScreen forceInset={{ top: 'never' }}>
    <SearchableTickList
      {...useKeyword(options)}
      {...props}
      onClose={selected => NavigationService.goBack() && onClose(selected)}
    />
  </RumoraScreen>
)

type SearchableTickListProps = Omit<FilterPickerProps, 'options'> & ReturnType<typeof useKeyword>

/** A searchable list of options to tick. The parent holds the keyword, so that it is kept when the list closes. */
export function SearchableTickList({
  keyword,
  search,
  found,
  isLoading,
  selected,
  placeholder,
  onClose,
}: SearchableTickListProps) {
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
