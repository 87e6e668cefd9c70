import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraHeader } from '@/components/RumoraHeader'
import background from '@/images/new-header-background.svg'
import { Picture } from '@/platform/picture'

interface RumoraNewHeaderProps extends ComponentProps<typeof RumoraHeader> {
  /** Renders content below the title bar. */
  renderSubtitle?: () => ReactNode
}

/** A tall header with a background picture. The first card of the screen overlaps it. */
export function RumoraNewHeader({
  renderSubtitle,
  centerItemStyle,
  style,
  safeAreaStyle,
  ...props
}: RumoraNewHeaderProps) {
  return (
    <View style={styles.header}>
      <Picture source={background} style={styles.picture} />
      <RumoraHeader
        {...props}
        centerItemStyle={[styles.centre, centerItemStyle]}
        style={[styles.bar, style]}
        safeAreaStyle={[styles.safeArea, safeAreaStyle]}
      />
      {renderSubtitle?.()}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { zIndex: 1, height: 130, backgroundColor: Colors.rumoraRed },
  picture: { position: 'absolute', right: 0, bottom: 0, width: 148, height: 131 },
  safeArea: { backgroundColor: Colors.transparent },
  bar: { backgroundColor: Colors.transparent, borderBottomWidth: 0, elevation: 0 },
  centre: { alignItems: 'flex-start', marginLeft: Layout.smallMargin },
})
