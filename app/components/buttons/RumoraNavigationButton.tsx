import { StyleSheet } from 'react-native'

import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import { firebase } from '@/platform/firebase'

import { generateTestLabel } from '../generateTestLabel'
import { Icon } from '../Icon'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import { RumoraPressable } from './RumoraPressable'

interface RumoraNavigationButtonProps {
  type?: 'back' | 'close'
  mode?: 'icon' | 'text'
  /** Shown in place of the icon if `mode` is "text". */
  text?: string
  color?: string
  /** Called instead of going back. */
  onPress?: () => unknown
  /** Called after going back. */
  callback?: () => void
}

/** The back or close button in the header of a screen. */
export function RumoraNavigationButton(props: RumoraNavigationButtonProps) {
  const { type = 'back', mode = 'icon', text, color = Colors.white, onPress, callback } = props
  const t = useTexts()

  function leave() {
    if (!NavigationService.goBack()) return
    firebase.analytics().logEvent('back')
    firebase.analytics().logEvent('click_item', { name: 'back' })
    callback?.()
  }

  return (
    <RumoraPressable
      {...generateTestLabel(`${type}-button`)}
      style={[styles.button, mode === 'text' && styles.words]}
      onPress={onPress ?? leave}
      aria-label={mode === 'text' ? text : t(type === 'close' ? 'common.Close' : 'common.Back')}
    >
      {mode === 'text' ? (
        <RumoraText size={16} style={{ color }}>
          {text}
        </RumoraText>
      ) : (
        <Icon name={type === 'close' ? 'close' : 'arrow-back'} size={Layout.smallIconSize} color={color} />
      )}
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  // The padding enlarges the touch area. The negative margin keeps the padding from moving other elements.
  button: { flexDirection: 'row', justifyContent: 'center', padding: 10, margin: -10 },
  words: { padding: 12, margin: -12 },
})
