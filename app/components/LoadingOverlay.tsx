import { ActivityIndicator, StyleSheet } from 'react-native'

import { Colors } from './StyleConstants'

/** Covers the view that it stands in, and takes its presses, while something runs. */
export function LoadingOverlay({ isVisible }: { isVisible: boolean }) {
  return isVisible ? <ActivityIndicator size="large" color={Colors.rumoraRed} style={styles.cover} /> : null
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, zIndex: 10, backgroundColor: 'rgba(0, 0, 0, 0.65)' },
})
