import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

interface CheckInStepProps {
  number?: number
  title?: string
  children: ReactNode
}

/** One step of the check-in, with a line that separates it from the step above. */
export const CheckInStep = ({ number, title, children }: CheckInStepProps) => (
  <View style={number !== 1 && styles.parted}>
    {title && (
      <RumoraText role="heading" size={16} bold style={styles.title}>
        {number}. {title}
      </RumoraText>
    )}
    {children}
  </View>
)

const styles = StyleSheet.create({
  parted: {
    marginTop: Layout.baseMargin,
    marginHorizontal: -Layout.baseMargin,
    padding: Layout.baseMargin,
    paddingBottom: 0,
    borderTopWidth: 10,
    borderColor: Colors.lightergray,
  },
  title: { marginBottom: Layout.smallMargin },
})
