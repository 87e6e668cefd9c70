import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { useTexts } from '@/core/texts/i18n'

export function ShareButton({ onPress }: { onPress: () => unknown }) {
  const t = useTexts()
  return (
    <RumoraPressable
      aria-label={t('common.share')}
      hitSlop={Layout.smallMargin}
      onPress={() => void onPress()}
      {...generateTestLabel('share-button')}
    >
      <Icon name="share-social" size={Layout.smallIconSize} color={Colors.white} />
    </RumoraPressable>
  )
}
