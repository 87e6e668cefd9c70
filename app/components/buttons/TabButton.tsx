import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { inTitleCase } from '@/core/titleCase'

import { generateTestLabel } from '../generateTestLabel'
import { shadows } from '../looks/shadows'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import { RumoraPressable } from './RumoraPressable'

export interface TabButtonLook {
  /** "text" is a title with a line below it, "button" a raised box. */
  tabButtonType?: 'text' | 'button'
  tabButtonStyle?: StyleProp<ViewStyle>
  /** The style of the selected tab, instead of the default one. */
  selectedTabButtonStyle?: StyleProp<ViewStyle>
  selectedTabTextStyle?: StyleProp<TextStyle>
}

interface TabButtonProps extends TabButtonLook {
  id: string
  title: string
  textStyle?: StyleProp<TextStyle>
  isSelected: boolean
  onPress: () => void
  /** Drawn over the title. */
  children?: ReactNode
}

export function TabButton({
  id,
  title,
  textStyle,
  isSelected,
  onPress,
  children,
  tabButtonType = 'text',
  tabButtonStyle,
  selectedTabButtonStyle = styles.selected,
  selectedTabTextStyle = styles[`${tabButtonType}Selected`],
}: TabButtonProps) {
  return (
    <RumoraPressable
      {...generateTestLabel(`${id}-tab`)}
      role="tab"
      aria-selected={isSelected}
      onPress={onPress}
      pressedOpacity={1}
      hitSlop={Layout.tinyMargin}
      style={[styles[tabButtonType], tabButtonStyle, isSelected && selectedTabButtonStyle]}
    >
      <RumoraText size={16} numberOfLines={1} style={[styles.title, textStyle, isSelected && selectedTabTextStyle]}>
        {inTitleCase(title)}
      </RumoraText>
      {children}
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  text: {
    flex: 1,
    height: Layout.controlHeight,
    justifyContent: 'center',
    borderBottomWidth: 3,
    borderColor: Colors.gray,
  },
  button: {
    minWidth: 100,
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    borderBottomWidth: 2,
    borderColor: Colors.white,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
  selected: { borderColor: Colors.rumoraRed },
  title: { textAlign: 'center' },
  textSelected: { fontWeight: 'bold' },
  buttonSelected: { fontWeight: 'bold', color: Colors.rumoraDarkred },
})
