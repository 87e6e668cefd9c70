import { StyleSheet, Text } from 'react-native'

import { Colors } from './StyleConstants'

interface TextLinkProps {
  children: string
  onPress: () => unknown
}

/** A link inside a text. */
export const TextLink = ({ children, onPress }: TextLinkProps) => (
  <Text
    role="link"
    style={styles.link}
    // In browsers this makes it a link that the keyboard can reach.
    {...{ href: '#' }}
    onPress={event => {
      event.preventDefault()
      onPress()
    }}
  >
    {children}
  </Text>
)

const styles = StyleSheet.create({ link: { color: Colors.rumoraDarkred, textDecorationLine: 'underline' } })
