import { View } from 'react-native'

import { generateTestLabel } from '@/components/generateTestLabel'
import { PriceLines, type PriceLine } from '@/components/PriceLines'

export const AmountDue = (total: Pick<PriceLine, 'label' | 'amount'>) => (
  <View {...generateTestLabel('amount-due')}>
    <PriceLines total={total} isDue />
  </View>
)
