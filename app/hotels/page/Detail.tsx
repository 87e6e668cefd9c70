import { StyleSheet, View } from 'react-native'

import { generateTestLabel } from '@/components/generateTestLabel'
import { GreyBlock } from '@/components/GreyBlock'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { PageHeart } from '@/property/shared/PageHeart'

interface DetailProps {
  name?: string
  isLoading: boolean
}

/** The hotel's name with a heart button. While the page loads, grey placeholders are shown below. */
export function Detail({ name, isLoading }: DetailProps) {
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        {name ? (
          <RumoraText role="heading" size={18} bold style={styles.name} {...generateTestLabel('property-name')}>
            {name}
          </RumoraText>
        ) : (
          <GreyBlock style={styles.nameBlock} />
        )}
        <View style={styles.heart}>
          <PageHeart />
        </View>
      </View>
      {isLoading && (
        <>
          <GreyBlock style={styles.facilities} />
          <GreyBlock style={styles.map} />
          <GreyBlock style={styles.address} />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: Layout.baseMargin, padding: Layout.baseMargin, backgroundColor: Colors.white },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Layout.baseMargin, minHeight: 30 },
  name: { flex: 1 },
  // Cancels the space that the heart's touch area adds around the icon.
  heart: { margin: -Layout.smallMargin },
  nameBlock: { width: '70%', height: 25 },
  facilities: { height: 150 },
  map: { height: 175, borderRadius: 12 },
  address: { height: 30, borderRadius: 12 },
})
