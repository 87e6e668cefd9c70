import { useState } from 'react'

import type { ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import { ListRow, listRowLayout } from '../lists/ListRow'
import { RumoraList } from '../lists/RumoraList'
import { MessageView } from '../MessageView'
import { choose, PickerScreen } from './PickerScreen'

export default function RumoraSelectionModal({ route }: ScreenProps<'rumoraSelectionModal'>) {
  const { title, itemList, selectedIndex, onSelect, placeholder = 'common.noResults', ...list } = route.params
  const t = useTexts()
  const [searchText, setSearchText] = useState('')

  const choices = itemList
    .map((item, position) => ({ ...(typeof item === 'string' ? { text: item } : item), position }))
    .filter(({ text }) => text.toLowerCase().startsWith(searchText.toLowerCase()))

  return (
    <PickerScreen title={t(title)}>
      <RumoraList
        {...list}
        data={choices}
        renderRow={({ item: { text, disabled, accessibilityLabel, position } }) => (
          <ListRow
            text={text}
            disabled={disabled}
            accessibilityLabel={accessibilityLabel}
            isChosen={position === selectedIndex}
            onPress={() => choose(() => onSelect?.(position))}
          />
        )}
        renderEmptyList={() =>
          itemList.length === 0 ? <MessageView icon="search-outline" message={t(placeholder)} /> : <></>
        }
        searchFilterFunction={setSearchText}
        selectedIndex={selectedIndex}
        getItemLayout={listRowLayout}
      />
    </PickerScreen>
  )
}
