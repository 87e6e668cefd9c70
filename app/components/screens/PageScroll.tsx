import { ScrollView, View, type ScrollViewProps } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** Text that goes on behind the home bar of the phone, in a `RumoraScreen` with `isToTheEdge`. Its end keeps clear of the bar. */
export function PageScroll({ children, ...props }: ScrollViewProps) {
  const { bottom } = useSafeAreaInsets()
  return (
    <ScrollView {...props}>
      {children}
      <View style={{ height: bottom }} />
    </ScrollView>
  )
}
