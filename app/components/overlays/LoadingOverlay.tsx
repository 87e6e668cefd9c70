import { StyleSheet, View } from 'react-native'

import { CustomActivityIndicator } from '../CustomActivityIndicator'

/** Covers its parent with a spinner, and blocks presses. */
export function LoadingOverlay({ isVisible }: { isVisible: boolean }) {
  return isVisible ? (
    <View style={styles.cover}>
      <CustomActivityIndicator />
    </View>
  ) : null
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, zIndex: 10, backgroundColor: 'rgba(0, 0, 0, 0.65)' },
})
