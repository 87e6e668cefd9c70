import { StyleSheet, Text } from 'react-native'

import { Colors } from './StyleConstants'

interface TextLinkProps {
  children: string
  onPress: () => unknown
}

/** Some words of a text that lead to something. */
export const TextLink = ({ children, onPress }: TextLinkProps) => (
  <Text
    role="link"
    style={styles.link}
    // Makes it a link that the keyboard reaches, in the browser.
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
