import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { FailureNotice } from '@/components/FailureNotice'
import { GreyBlock } from '@/components/GreyBlock'
import { Layout } from '@/components/looks/StyleConstants'
import { outOfReach } from '@/components/overlays/outOfReach'
import { useRetryOnReturn } from '@/components/useNetworkReturn'
import { useTexts } from '@/core/texts/i18n'
import { reasonText } from '@/core/texts/reasonText'

import { StayFooter } from './StayFooter'

interface ReloadFailureProps {
  reason: string
  onRetry: () => unknown
}

/** Replaces the footer of a page that could not be reloaded. */
export function ReloadFailure({ reason, onRetry }: ReloadFailureProps) {
  const t = useTexts()
  useRetryOnReturn(reason, onRetry)
  return (
    <StayFooter>
      <FailureNotice message={reasonText(reason, t, t('notif.errorTryAgain'))} onRetry={onRetry} />
    </StayFooter>
  )
}

interface ChangeableProps {
  /** Whether the page could not be reloaded. */
  isOutdated: boolean
  children: ReactNode
}

/** A part of a page that may have changed since it was loaded. While it is outdated, a grey block of its size hides it. */
export function Changeable({ isOutdated, children }: ChangeableProps) {
  if (!isOutdated) return children
  return (
    <View>
      <View {...outOfReach} style={styles.hidden}>
        {children}
      </View>
      <GreyBlock style={styles.cover} />
    </View>
  )
}

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  cover: { ...StyleSheet.absoluteFill, borderRadius: Layout.mediumRadius },
})
