import { useState } from 'react'

import { useKeyword } from '@/components/fields/useKeyword'
import { useTexts } from '@/core/texts/i18n'
import type { FilterOption } from '@/core/types'

import { ApplyBar } from '../shared/ApplyBar'
import { TickList } from '../shared/TickList'
import { KeywordBox } from './KeywordBox'

interface OptionSelectionProps {
  options: FilterOption[]
  selected: string[]
  searchPlaceholder: string
  onSave: (selected: string[]) => void
}

/** A searchable list of all options of a filter section. "Save" applies the selected ones. */
export function OptionSelection({ options, selected, searchPlaceholder, onSave }: OptionSelectionProps) {
  const t = useTexts()
  const [ticked, setTicked] = useState(selected)
  const { keyword, search, found } = useKeyword(options)
  return (
    <>
      <KeywordBox text={keyword} placeholder={searchPlaceholder} onChange={search} />
      <TickList options={found} ticked={ticked} onTick={setTicked} />
      <ApplyBar
        caption={t('common.Save')}
        onApply={() => onSave(ticked)}
        onClear={() => setTicked([])}
        accessibilityLabel="save-options-button"
      />
    </>
  )
}
