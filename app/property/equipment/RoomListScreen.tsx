import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraList } from '@/components/lists/RumoraList'
import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { backendText } from '@/core/texts/backendText'
import { useLocale } from '@/core/texts/i18n'

import type { EquippedRoom } from '../routes'
import { ListScreen } from './ListScreen'

interface RoomListScreenProps {
  title: string
  buttonType?: 'back' | 'close'
  rooms: EquippedRoom[]
  /** Shown above the list of rooms. */
  note?: ReactElement
  renderRoom: (room: EquippedRoom) => ReactElement
}

/** A screen that lists the rooms of a home. `renderRoom` returns the content below the name of a room. */
export function RoomListScreen({ rooms, note, renderRoom, ...frame }: RoomListScreenProps) {
  const locale = useLocale()
  return (
    <ListScreen {...frame}>
      {note}
      <RumoraList
        data={rooms}
        initialListSize={rooms.length}
        renderRow={({ item }) => (
          <View style={styles.room}>
            <RumoraText size={18} bold role="heading" style={styles.name}>
              {backendText(item.name, locale)}
            </RumoraText>
            {renderRoom(item)}
          </View>
        )}
      />
    </ListScreen>
  )
}

const styles = StyleSheet.create({
  room: { paddingTop: Layout.mediumMargin, paddingHorizontal: Layout.baseMargin },
  name: { marginBottom: Layout.tinyMargin },
})
