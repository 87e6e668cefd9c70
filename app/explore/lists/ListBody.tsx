import type { ReactNode } from 'react'
import { View } from 'react-native'

import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { FailureView } from '@/components/FailureView'
import { useTexts } from '@/core/texts/i18n'

import type { HomeList } from './useHomeList'

export interface ListBodyProps {
  /** The start of the automation labels. */
  name: string
  list: HomeList<unknown>
  /** The height of the entries, reserved while they are loading. */
  height: number
  /** Shown while the entries are loading, instead of a spinner. */
  waiting?: ReactNode
  children: ReactNode
}

/** Shows the entries of a list, or a spinner or an error message if there are none. */
export function ListBody({ name, list, height, waiting, children }: ListBodyProps) {
  const { items, isLoading, reason, reload } = list
  const t = useTexts()
  if (items.length > 0) return children
  if (isLoading) {
    return <View style={{ height }}>{waiting ?? <CustomActivityIndicator />}</View>
  }
  return (
    <View style={{ minHeight: height }}>
      <FailureView
        icon={reason ? undefined : 'search-outline'}
        reason={reason || t('common.noResults')}
        onRetry={reload}
        // The list reloads itself.
        onNetworkReturn={null}
        accessibilityLabel={`${name}-try-again`}
      />
    </View>
  )
}
