import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

/** A thin horizontal line. */
export const HR = ({ lineStyle }: { lineStyle?: StyleProp<ViewStyle> }) => <View style={[styles.line, lineStyle]} />

const styles = StyleSheet.create({ line: { height: 1, backgroundColor: '#e6e6e6' } })
