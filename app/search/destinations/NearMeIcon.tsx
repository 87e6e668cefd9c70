import { ActivityIndicator, StyleSheet } from 'react-native'

import { Icon } from '@/components/Icon'
import { Layout } from '@/components/looks/StyleConstants'

/** An arrow, replaced by a spinner while the device is being located. */
export const NearMeIcon = ({ color, isFindingMe }: { color: string; isFindingMe: boolean }) =>
  isFindingMe ? (
    <ActivityIndicator color={color} style={styles.spinner} />
  ) : (
    <Icon name="navigate-outline" size={Layout.baseIconSize} color={color} />
  )

const styles = StyleSheet.create({
  spinner: { width: Layout.baseIconSize, height: Layout.baseIconSize },
})
