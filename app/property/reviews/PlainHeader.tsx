import { StyleSheet } from 'react-native'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { Colors } from '@/components/looks/StyleConstants'
import { RumoraHeader } from '@/components/RumoraHeader'

/** A white header for screens with a form. */
export const PlainHeader = ({ title }: { title: string }) => (
  <RumoraHeader
    title={title}
    style={styles.bar}
    renderLeftItem={() => <RumoraNavigationButton color={Colors.black} />}
  />
)

const styles = StyleSheet.create({ bar: { backgroundColor: Colors.white, borderBottomWidth: 0, elevation: 0 } })
