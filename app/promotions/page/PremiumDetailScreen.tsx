import type { ScreenProps } from '@/core/navigation'

import { PromotionPage } from './PromotionPage'

const PremiumDetailScreen = ({ route }: ScreenProps<'premiumDetail'>) => (
  <PromotionPage params={route.params} isPremium />
)

export default PremiumDetailScreen
