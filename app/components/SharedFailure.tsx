import { createContext, useContext, useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { useTexts } from '@/core/texts/i18n'

import { FailureNotice } from './FailureNotice'
import { shadows } from './looks/shadows'
import { Colors, Layout } from './looks/StyleConstants'

type Retry = () => unknown

const Failures = createContext<{ retries: Retry[]; setRetries: (change: (before: Retry[]) => Retry[]) => void }>({
  retries: [],
  setRetries: () => undefined,
})

/**
 * Lets the sections of a screen share one message when several of them get no response. A section that fails alone
 * keeps its own message.
 */
export function FailureGroup({ children }: { children: ReactNode }) {
  const [retries, setRetries] = useState<Retry[]>([])
  return <Failures value={{ retries, setRetries }}>{children}</Failures>
}

/** Adds the failure of a section to its group. Returns whether the group shows the message. */
export function useSharedFailure(isLost: boolean, onRetry?: Retry): boolean {
  const { retries, setRetries } = useContext(Failures)
  const repeat = useEffectEvent(() => onRetry?.())
  useEffect(() => {
    if (!isLost) return
    const retry = () => repeat()
    setRetries(before => [...before, retry])
    return () => setRetries(before => before.filter(other => other !== retry))
  }, [isLost, setRetries])
  return isLost && retries.length > 1
}

/** The message of a `FailureGroup`, with a single button that loads all its failed sections again. */
export function SharedFailure() {
  const t = useTexts()
  const { retries } = useContext(Failures)
  if (retries.length < 2) return null
  return (
    <View style={styles.notice}>
      <FailureNotice message={t('notif.noAnswer')} onRetry={() => retries.forEach(retry => retry())} />
    </View>
  )
}

const styles = StyleSheet.create({
  notice: {
    paddingLeft: Layout.baseMargin,
    borderRadius: Layout.mediumRadius,
    backgroundColor: Colors.white,
    boxShadow: shadows.floating,
  },
})
