import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'
import picture from '@/images/chat/kwe-greeting.svg'

interface GreetingProps {
  message: string
  isSmall?: boolean
  /** Content between the picture and the message. */
  children?: ReactNode
}

/** A picture with a greeting from customer service. */
export const Greeting = ({ message, isSmall, children }: GreetingProps) => (
  <View style={styles.greeting}>
    <RumoraImage source={picture} style={isSmall ? styles.smallPicture : styles.picture} />
    {children}
    <RumoraText size={16} style={styles.message}>
      {message}
    </RumoraText>
  </View>
)

const styles = StyleSheet.create({
  greeting: { alignItems: 'center', padding: Layout.baseMargin, paddingTop: Layout.mediumMargin },
  picture: { width: 200, height: 160, marginBottom: Layout.baseMargin },
  smallPicture: { width: 150, height: 120, marginBottom: Layout.baseMargin },
  message: { textAlign: 'center' },
})
