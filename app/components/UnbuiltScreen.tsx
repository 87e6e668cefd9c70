import { RumoraHeader } from './RumoraHeader'
import { RumoraNavigationButton } from './RumoraNavigationButton'
import { RumoraScreen } from './RumoraScreen'

/** Stands in for a screen that is still to be built. */
export function UnbuiltScreen({ route }: { route: { name: string } }) {
  const title = route.name.replace(/(?<=[a-z])[A-Z]/g, ' $&')
  return (
    <RumoraScreen header={<RumoraHeader title={title} renderLeftItem={() => <RumoraNavigationButton />} />}>
      {null}
    </RumoraScreen>
  )
}
