import { ScrollView, View, type ScrollViewProps } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/**
 * A scroll view for a `RumoraScreen` with `extendsToBottom`. The content is visible behind the home indicator of the
 * phone, but its end can be scrolled above the indicator.
 */
export function PageScroll({ children, ...props }: ScrollViewProps) {
  const { bottom } = useSafeAreaInsets()
  return (
    <ScrollView {...props}>
      {children}
      <View style={{ height: bottom }} />
    </ScrollView>
  )
}
