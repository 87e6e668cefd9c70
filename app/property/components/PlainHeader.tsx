import { StyleSheet } from 'react-native'

import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraNavigationButton } from '@/components/RumoraNavigationButton'
import { Colors } from '@/components/StyleConstants'

/** Of a page that one writes on: without a bar of its own. */
export const PlainHeader = ({ title }: { title: string }) => (
  <RumoraHeader
    title={title}
    style={styles.bar}
    renderLeftItem={() => <RumoraNavigationButton color={Colors.black} />}
  />
)

const styles = StyleSheet.create({ bar: { backgroundColor: Colors.white, borderBottomWidth: 0, elevation: 0 } })
