import type { ScreenProps } from '@/core/navigation'

import { PromotionPage } from './PromotionPage'

const PromotionDetailScreen = ({ route }: ScreenProps<'promotionDetail'>) => <PromotionPage params={route.params} />

export default PromotionDetailScreen
