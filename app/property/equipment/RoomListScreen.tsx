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
  way?: 'back' | 'close'
  rooms: EquippedRoom[]
  /** Content above the rooms. */
  note?: ReactElement
  renderRoom: (room: EquippedRoom) => ReactElement
}

/** The rooms of a property, each with what it has under its name. */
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
