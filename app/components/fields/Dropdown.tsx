import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraPressable } from '../buttons/RumoraPressable'
import { generateTestLabel } from '../generateTestLabel'
import { Icon, type IconName } from '../Icon'
import { ListRow } from '../lists/ListRow'
import { RumoraList } from '../lists/RumoraList'
import { Colors, Layout } from '../looks/StyleConstants'
import { Sheet } from '../overlays/Sheet'
import { RumoraText } from '../RumoraText'

interface DropdownProps {
  icon?: IconName
  title: string
  value: string
  /** Whether `value` is only a placeholder. */
  isEmpty?: boolean
  options: string[]
  selectedIndex: number
  onSelect: (index: number) => void
  accessibilityLabel: string
}

/** A field that opens a sheet with options to choose from. */
export function Dropdown({
  icon,
  title,
  value,
  isEmpty,
  options,
  selectedIndex,
  onSelect,
  accessibilityLabel,
}: DropdownProps) {
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)

  return (
    <>
      <RumoraPressable
        {...generateTestLabel(accessibilityLabel)}
        aria-label={`${title}, ${value}`}
        onPress={() => setIsOpen(true)}
        style={styles.field}
      >
        {icon && <Icon name={icon} size={Layout.tinyIconSize} color={Colors.black} />}
        <RumoraText numberOfLines={1} style={[styles.value, isEmpty && styles.empty]}>
          {value}
        </RumoraText>
        <Icon name="chevron-down" size={Layout.tinyIconSize} color={Colors.black} />
      </RumoraPressable>
      <Sheet title={title} isOpen={isOpen} onClose={close} style={styles.sheet}>
        <RumoraList
          data={options}
          initialListSize={options.length}
          selectedIndex={selectedIndex}
          renderRow={({ item: text, index }) => (
            <ListRow
              text={text}
              isChosen={index === selectedIndex}
              onPress={() => {
                onSelect(index)
                close()
              }}
              accessibilityLabel={`${accessibilityLabel}-${index}`}
            />
          )}
        />
      </Sheet>
    </>
  )
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    height: Layout.controlHeight,
    paddingHorizontal: Layout.baseMargin,
    borderWidth: 1,
    borderRadius: Layout.baseRadius,
    borderColor: Colors.lightGray,
  },
  value: { flex: 1 },
  empty: { color: Colors.dimgray },
  sheet: { height: 400 },
})
