import { View } from 'react-native'

import { FailureBoundary } from '@/components/FailureBoundary'

import { FlexibleProperties } from './FlexibleProperties'
import { RecentProperties } from './RecentProperties'

/** Horizontal rows of cards between and after the results: homes that are free later, and recently viewed homes. */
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
