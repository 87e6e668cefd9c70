import { useState, type ComponentProps, type ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { FontAwesomeIcon } from '../FontAwesomeIcon'
import { generateTestLabel } from '../generateTestLabel'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import { RumoraPressable } from './RumoraPressable'

type ButtonType = 'flat' | 'bordered' | 'text'
type ButtonColor = 'primary' | 'secondary' | 'white' | 'facebook' | 'line' | 'google'

interface RumoraButtonProps {
  /** Shown in capitals, unless `noFormatting` is set. */
  caption?: string
  noFormatting?: boolean
  type?: ButtonType
  color?: ButtonColor
  icon?: ComponentProps<typeof FontAwesomeIcon>['name']
  iconSize?: number
  /** If this returns a promise, the button ignores presses until the promise has settled. */
  onPress?: () => unknown
  /** The URL of the page that `onPress` opens. In browsers, the button is then a link. */
  url?: string
  onPressIn?: () => void
  isLoading?: boolean
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  /** The number of points by which the touch area extends beyond the button on each side. */
  hitSlop?: number
  textStyle?: StyleProp<TextStyle>
  /** Shown instead of the icon and the caption. */
  children?: ReactNode
  /** The label for automated tests. Screen readers do not read it. */
  accessibilityLabel?: string
  /** The name that screen readers read. Needed for a button without text. */
  'aria-label'?: string
  /** The `id` of a text that screen readers of browsers read after the name. */
  'aria-describedby'?: string
}

export function RumoraButton({
  caption = '',
  noFormatting,
  type = 'flat',
  color = 'primary',
  icon,
  iconSize,
  onPress,
  isLoading,
  disabled,
  style,
  textStyle,
  children,
  accessibilityLabel,
  ...props
}: RumoraButtonProps) {
  const [isLocked, setIsLocked] = useState(false)
  const isRefusing = disabled || isLocked
  const look = lookOf(type, color)

  // Ignores presses until `onPress` has finished. The button is not disabled meanwhile, because a disabled element
  // loses the keyboard focus.
  function press() {
    if (isLocked || isLoading) return
    setIsLocked(true)
    return Promise.resolve()
      .then(onPress)
      .finally(() => setIsLocked(false))
  }

  const content = children ?? (
    <RumoraText
      bold
      numberOfLines={2}
      style={[styles.caption, { color: disabled ? Colors.white : look.caption }, textStyle]}
    >
      {icon && <FontAwesomeIcon name={icon} size={iconSize || 15} />}
      {icon && caption && '\u00a0\u00a0\u00a0'}
      {noFormatting ? caption : caption.toUpperCase()}
    </RumoraText>
  )

  return (
    <RumoraPressable
      aria-label={isLoading ? caption : undefined}
      aria-busy={isLoading}
      {...props}
      {...generateTestLabel(accessibilityLabel)}
      style={[styles.button, look.button, isRefusing && styles.refusing, style]}
      onPress={onPress && press}
      disabled={disabled}
      aria-disabled={isRefusing || isLoading}
    >
      {isLoading ? <ActivityIndicator aria-hidden color={look.caption} /> : content}
    </RumoraPressable>
  )
}

function lookOf(type: ButtonType, color: ButtonColor): { caption: string; button?: ViewStyle } {
  if (type === 'text') return { caption: Colors.rumoraDarkred }
  if (type === 'flat')
    return { caption: captions[color] ?? Colors.white, button: { backgroundColor: backgrounds[color] } }
  const [caption, borderColor] = borders[color] ?? [Colors.rumoraDarkred, Colors.rumoraRed]
  return { caption, button: { borderWidth: 1, borderColor } }
}

type Palette = Partial<Record<ButtonColor, string>>

const captions: Palette = {
  secondary: Colors.black,
  white: Colors.rumoraDarkred,
  line: Colors.black,
  google: Colors.rumoraDarkgray,
}
const borders: Partial<Record<ButtonColor, [caption: string, border: string]>> = {
  white: [Colors.white, Colors.white],
  secondary: [Colors.black, Colors.rumoraTurquoise],
}
const backgrounds: Palette = {
  primary: Colors.rumoraRed,
  secondary: Colors.rumoraTurquoise,
  white: Colors.white,
  facebook: Colors.facebookBlue,
  line: Colors.lineGreen,
  google: Colors.white,
}

const styles = StyleSheet.create({
  button: {
    height: Layout.controlHeight,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    alignItems: 'center',
    justifyContent: 'center',
  },
  caption: { textAlign: 'center' },
  refusing: { backgroundColor: Colors.gray, borderColor: Colors.gray },
})
