import type { ComponentType } from 'react'
import { Provider } from 'react-redux'

import type { OwnStore } from '../page/ownStore'
import { useOwnStore } from '../page/useOwnStore'
import type { PropertyPageParams } from '../routes'

export interface PropertyPageProps {
  own: OwnStore
  params: PropertyPageParams
  routeKey: string
}

interface OwnPageProps {
  route: { key: string; params?: PropertyPageParams }
  Page: ComponentType<PropertyPageProps>
}

const noParams: PropertyPageParams = {}

/** Renders a page with a store of its own, so that it keeps its home while another page is open above it. */
export function OwnPage({ route, Page }: OwnPageProps) {
  const { key, params = noParams } = route
  const own = useOwnStore(params)
  return (
    <Provider key={own.id} store={own}>
      <Page own={own} params={params} routeKey={key} />
    </Provider>
  )
}
