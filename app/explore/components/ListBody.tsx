import Ionicons from '@expo/vector-icons/Ionicons'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { RumoraButton } from '@/components/RumoraButton'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { useTexts } from '@/core/texts/i18n'
import { reasonText } from '@/core/texts/reasonText'

import type { HomeList } from '../useHomeList'

export interface ListBodyProps {
  /** The key of the section. */
  name: string
  list: HomeList<unknown>
  /** What the entries will take; it is free for them from the beginning. */
  height: number
  /** Takes their place while they load; a spinner otherwise. */
  waiting?: ReactNode
  /** The entries. */
  children: ReactNode
}

/** The entries of a list as soon as there are any; until then that they are loading, or why there are none. */
export function ListBody({ name, list, height, waiting, children }: ListBodyProps) {
  const { items, isLoading, reason, reload } = list
  const t = useTexts()
  if (items.length > 0) return children
  if (isLoading) {
    return <View style={{ height }}>{waiting ?? <CustomActivityIndicator />}</View>
  }
  return (
    <View style={[styles.nothing, { minHeight: height }]}>
      <Ionicons
        name={reason ? 'cloud-offline-outline' : 'search-outline'}
        size={Layout.largeIconSize}
        color={Colors.gray}
      />
      <RumoraText size={16} style={styles.reason}>
        {reason ? reasonText(reason, t) : t('common.noResults')}
      </RumoraText>
      <RumoraButton
        caption={t('common.tryAgain')}
        onPress={reload}
        style={styles.button}
        accessibilityLabel={`${name}-try-again`}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  nothing: { alignItems: 'center', justifyContent: 'center', gap: Layout.baseMargin },
  reason: { maxWidth: 280, color: Colors.rumoraDarkgray, textAlign: 'center' },
  button: { width: 150 },
})
