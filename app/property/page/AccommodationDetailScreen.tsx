import type { ScreenProps } from '@/core/navigation'

import { PropertyPage } from './PropertyPage'
import { OwnPage } from '../shared/OwnPage'

/** The page of a home to rent. */
export default function AccommodationDetailScreen({ route }: ScreenProps<'accommodationDetailScreen'>) {
  return <OwnPage route={route} Page={PropertyPage} />
}
