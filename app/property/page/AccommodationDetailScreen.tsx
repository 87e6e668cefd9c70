import type { ScreenProps } from '@/core/navigation'

import { OwnPage } from '../shared/OwnPage'
import { PropertyPage } from './PropertyPage'

/** The page of a home to rent. */
export default function AccommodationDetailScreen({ route }: ScreenProps<'accommodationDetailScreen'>) {
  return <OwnPage route={route} Page={PropertyPage} />
}
