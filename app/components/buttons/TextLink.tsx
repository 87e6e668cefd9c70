import { StyleSheet, Text, type GestureResponderEvent, type StyleProp, type TextStyle } from 'react-native'

import { Colors } from '../looks/StyleConstants'

interface TextLinkProps {
  children: string
  /** The URL that browsers show while the mouse is over the link. */
  url?: string
  onPress: (event: GestureResponderEvent) => unknown
  style?: StyleProp<TextStyle>
}

export const TextLink = ({ children, url = '#', onPress, style }: TextLinkProps) => (
  <Text
    role="link"
    style={[styles.link, style]}
    // In browsers, a link can only be reached with the keyboard if it has an `href`.
    {...{ href: url }}
    onPress={event => {
      event.preventDefault()
      onPress(event)
    }}
  >
    {children}
  </Text>
)

const styles = StyleSheet.create({ link: { color: Colors.rumoraDarkred, textDecorationLine: 'underline' } })
