import Ionicons from '@expo/vector-icons/Ionicons'
import { ActivityIndicator, StyleSheet } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'

/** An arrow that turns into a spinner while the position is asked for. */
export const NearMeSign = ({ color, isFindingMe }: { color: string; isFindingMe: boolean }) =>
  isFindingMe ? (
    <ActivityIndicator color={color} style={styles.spinner} />
  ) : (
    <Ionicons name="navigate-outline" size={Layout.baseIconSize} color={color} />
  )

const styles = StyleSheet.create({
  spinner: { width: Layout.baseIconSize, height: Layout.baseIconSize },
})
