import { useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { navigationRef } from '@/core/navigation'

import { RumoraPressable } from '../buttons/RumoraPressable'
import { generateTestLabel } from '../generateTestLabel'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import { useNotices } from './notices'

const subscribe = (redraw: () => void) => navigationRef.addListener('state', redraw)
const routeInFront = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined)

/** A bar at the top of the app for something in progress, such as a call. `notices.show` opens it. */
export function NoticeBar() {
  const { top } = useSafeAreaInsets()
  const route = useSyncExternalStore(subscribe, routeInFront)
  const notice = useNotices().find(({ hiddenOn }) => hiddenOn === undefined || hiddenOn !== route)
  if (!notice) return null
  return (
    <View role="status" style={[styles.bar, { paddingTop: top }]}>
      <RumoraPressable
        {...generateTestLabel('notice')}
        onPress={() => notice.onPress()}
        style={[styles.button, styles.title]}
      >
        <RumoraText bold numberOfLines={1} style={styles.words}>
          {notice.title}
        </RumoraText>
      </RumoraPressable>
      {notice.buttons.map(({ id, title }) => (
        <RumoraPressable
          key={id}
          {...generateTestLabel(`notice-${id}`)}
          onPress={() => notice.onPress(id)}
          style={styles.button}
        >
          <RumoraText bold style={styles.words}>
            {title}
          </RumoraText>
        </RumoraPressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: Colors.rumoraDarkergray },
  button: { justifyContent: 'center', minHeight: Layout.controlHeight, paddingHorizontal: Layout.baseMargin },
  title: { flex: 1 },
  words: { color: Colors.white },
})
