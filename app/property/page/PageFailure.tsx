import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { FailureView } from '@/components/FailureView'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { useTexts } from '@/core/texts/i18n'

interface PageFailureProps {
  reason: string
  onLeave: () => void
  onRetry: () => unknown
}

/** Replaces the page of a home that could not be loaded. */
export function PageFailure({ reason, onLeave, onRetry }: PageFailureProps) {
  const t = useTexts()
  return (
    <RumoraScreen
      header={
        <RumoraHeader
          renderLeftItem={() => <RumoraNavigationButton onPress={onLeave} />}
          title={t('propPage.propDetail')}
        />
      }
    >
      <FailureView reason={reason} onRetry={onRetry} />
    </RumoraScreen>
  )
}
