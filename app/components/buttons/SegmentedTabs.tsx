import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import { generateTestLabel } from '../generateTestLabel'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import { RumoraPressable } from './RumoraPressable'
import { RumoraTab } from './RumoraTab'

/** Two tabs as a segmented control, such as for current and past bookings. */
export const SegmentedTabs = (props: ComponentProps<typeof RumoraTab>) => (
  <RumoraTab
    {...props}
    customTabContainerStyle={styles.strip}
    customTab={({ id, title, isSelected, onChangeTab }) => (
      <RumoraPressable
        {...generateTestLabel(`${id}-tab`)}
        role="tab"
        aria-selected={isSelected}
        onPress={() => onChangeTab(id)}
        pressedOpacity={1}
        style={[styles.half, isSelected && styles.selected]}
      >
        <RumoraText bold numberOfLines={1} style={isSelected ? styles.selectedText : styles.text}>
          {title}
        </RumoraText>
      </RumoraPressable>
    )}
  />
)

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    margin: Layout.baseMargin,
    marginBottom: 0,
    padding: Layout.tinyMargin,
    borderRadius: Layout.mediumRadius,
    backgroundColor: '#F2F2F2',
  },
  half: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: Layout.controlHeight,
    borderRadius: Layout.baseRadius,
  },
  selected: { backgroundColor: Colors.white, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.1)' },
  text: { color: Colors.dimgray },
  selectedText: { color: Colors.rumoraDarkred },
})
