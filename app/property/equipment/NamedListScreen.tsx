import { Divider } from '@/components/Divider'
import { RumoraList } from '@/components/lists/RumoraList'
import { Colors } from '@/components/looks/StyleConstants'
import { backendText, type BackendText } from '@/core/texts/backendText'
import { useLocale } from '@/core/texts/i18n'

import { ListScreen } from './ListScreen'
import { NamedRow } from './NamedRow'

interface NamedListScreenProps {
  title: string
  buttonType?: 'back' | 'close'
  entries: { name?: BackendText }[]
}

/** A screen with a list of names, such as all facilities of a home. */
export function NamedListScreen({ entries, ...frame }: NamedListScreenProps) {
  const locale = useLocale()
  return (
    <ListScreen {...frame}>
      <RumoraList
        data={entries}
        initialListSize={entries.length}
        renderSeparator={() => <Divider size="tiny" color={Colors.lightGray} />}
        renderRow={({ item }) => <NamedRow name={backendText(item.name, locale)} isLarge />}
      />
    </ListScreen>
  )
}
