import { StyleSheet } from 'react-native'

import { Divider } from '@/components/Divider'
import { RumoraCheckbox } from '@/components/fields/RumoraCheckbox'
import type { NamedOption } from '@/components/lists/findByWords'
import { RumoraList } from '@/components/lists/RumoraList'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { toggled } from '@/core/toggled'
import { dismissKeyboard } from '@/platform/keyboard'

interface TickListProps {
  options: NamedOption[]
  isLoading?: boolean
  /** The ids of the ticked options, including those that a search has filtered out of `options`. */
  ticked: string[]
  onTick: (ticked: string[]) => void
}

export function TickList({ options, isLoading, ticked, onTick }: TickListProps) {
  return (
    <RumoraList
      data={options}
      isLoading={isLoading}
      initialListSize={20}
      renderSeparator={() => <Divider size="tiny" color={Colors.lightGray} />}
      renderRow={({ item: { id, name } }) => (
        <RumoraCheckbox
          label={name}
          position="right"
          checked={ticked.includes(id)}
          onChange={() => {
            dismissKeyboard()
            onTick(toggled(ticked, id))
          }}
          containerStyle={styles.row}
          accessibilityLabel={`${id}-option`}
        />
      )}
    />
  )
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: Layout.baseMargin },
})
