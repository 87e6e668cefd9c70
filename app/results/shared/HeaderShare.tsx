import { StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Layout } from '@/components/looks/StyleConstants'
import { useTexts } from '@/core/texts/i18n'

import type { useShareLink } from './useShareLink'

interface HeaderShareProps {
  sharing: ReturnType<typeof useShareLink>
  color: string
  isFilled?: boolean
}

export function HeaderShare({ sharing: { canShare, shareLink, isCopied }, color, isFilled }: HeaderShareProps) {
  const t = useTexts()
  const icon = isFilled ? 'share-social' : 'share-social-outline'
  return (
    <RumoraPressable
      onPress={shareLink}
      aria-disabled={!canShare}
      aria-label={t(isCopied ? 'searchPage.linkCopied' : 'common.share')}
      aria-live="polite"
      style={styles.button}
      {...generateTestLabel('share-button')}
    >
      <Icon name={isCopied ? 'checkmark' : icon} size={Layout.smallIconSize} color={color} />
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  // Enlarges the touch area without taking up more space than the icon.
  button: { padding: 10, margin: -10 },
})
