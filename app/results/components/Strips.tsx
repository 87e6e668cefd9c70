import { View } from 'react-native'

import { FlexibleProperties } from './FlexibleProperties'
import { RecentProperties } from './RecentProperties'

/** What else there is, between the results and after them. */
export const Strips = () => (
  <View>
    <FlexibleProperties />
    <RecentProperties />
  </View>
)
