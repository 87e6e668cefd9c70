import { StyleSheet } from 'react-native'

import { RumoraCheckbox } from '@/components/fields/RumoraCheckbox'
import { Layout } from '@/components/looks/StyleConstants'
import { toggled } from '@/core/toggled'
import type { FilterOptionList } from '@/search/types'

import { FilterSection } from '../shared/FilterSection'
import { OptionSelection } from './OptionSelection'
import { SeeAll } from './SeeAll'

export interface OptionSectionProps {
  title: string
  options: FilterOptionList
  selected: string[]
  onChange: (selected: string[]) => void
  searchPlaceholder: string
  /** The start of the automation labels. */
  accessibilityLabel: string
}

/** A filter section with checkboxes for the first options, and a button that lists all of them. */
export function OptionSection(props: OptionSectionProps) {
  const { title, options, selected, onChange, searchPlaceholder, accessibilityLabel } = props
  return (
    <FilterSection title={title}>
      {options.prioritized.slice(0, 3).map(({ id, name }) => (
        <RumoraCheckbox
          key={id}
          label={name}
          position="right"
          checked={selected.includes(id)}
          onChange={() => onChange(toggled(selected, id))}
          containerStyle={styles.row}
          accessibilityLabel={`${accessibilityLabel}-${id}`}
        />
      ))}
      <SeeAll
        title={title}
        height="90%"
        renderList={close => (
          <OptionSelection
            options={options.all}
            selected={selected}
            searchPlaceholder={searchPlaceholder}
            onSave={ids => {
              close()
              onChange(ids)
            }}
          />
        )}
        accessibilityLabel={`${accessibilityLabel}-see-all`}
      />
    </FilterSection>
  )
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: Layout.baseMargin },
})
