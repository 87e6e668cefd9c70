import Ionicons from '@expo/vector-icons/Ionicons'
import { StyleSheet } from 'react-native'

import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraPressable } from '@/components/RumoraPressable'
import { Layout } from '@/components/StyleConstants'
import { useTexts } from '@/core/texts/i18n'
import type { useShareLink } from '@/results/shared/useShareLink'

interface HeaderShareProps {
  sharing: ReturnType<typeof useShareLink>
  color: string
}

/** Shares the promotion under it, as soon as there is one. */
export function HeaderShare({ sharing: { canShare, shareLink, isCopied }, color }: HeaderShareProps) {
  const t = useTexts()
  return (
    <RumoraPressable
      onPress={shareLink}
      aria-disabled={!canShare}
      aria-label={t(isCopied ? 'searchPage.linkCopied' : 'common.share')}
      aria-live="polite"
      style={styles.button}
      {...generateTestLabel('share-button')}
    >
      <Ionicons name={isCopied ? 'checkmark' : 'share-social-outline'} size={Layout.smallIconSize} color={color} />
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  // Easy to hit, and no larger than its sign to what is around it.
  button: { padding: 10, margin: -10 },
})
