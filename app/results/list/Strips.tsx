import { View } from 'react-native'

import { FailureBoundary } from '@/components/FailureBoundary'

import { FlexibleProperties } from './FlexibleProperties'
import { RecentProperties } from './RecentProperties'

/** Homes that are free later and homes that were viewed before, between the results and after them. */
export const Strips = () => (
  <View>
    <FailureBoundary>
      <FlexibleProperties />
    </FailureBoundary>
    <FailureBoundary>
      <RecentProperties />
    </FailureBoundary>
  </View>
)
