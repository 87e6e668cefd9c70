import type { ReactNode } from 'react'

import { FilterSection } from './FilterSection'
import { RadioRow } from './RadioRow'

interface RadioSectionProps<Value> {
  title: string
  choices: { value: Value; text: string }[]
  selected: Value
  onSelect: (value: Value) => void
  /** Content below the radio buttons. */
  children?: ReactNode
  /** The start of the automation labels. */
  accessibilityLabel: string
}

export function RadioSection<Value extends string | number>(props: RadioSectionProps<Value>) {
  const { title, choices, selected, onSelect, children, accessibilityLabel } = props
  return (
    <FilterSection role="radiogroup" title={title}>
      {choices.map(({ value, text }) => (
        <RadioRow
          key={value}
          label={text}
          selected={value === selected}
          onSelect={() => onSelect(value)}
          accessibilityLabel={`${accessibilityLabel}-${value}`}
        />
      ))}
      {children}
    </FilterSection>
  )
}
