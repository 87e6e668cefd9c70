import { Provider } from 'react-redux'

import type { ScreenProps } from '@/core/navigation'

import { PropertyPage } from '../components/PropertyPage'
import { useOwnStore } from '../useOwnStore'

/** The page of a home to rent. It keeps showing its own one, whatever is opened over it. */
export default function AccommodationDetailScreen({ route }: ScreenProps<'accommodationDetailScreen'>) {
  const own = useOwnStore(route.params)
  return (
    <Provider key={own.id} store={own}>
      <PropertyPage own={own} params={route.params} routeKey={route.key} />
    </Provider>
  )
}
