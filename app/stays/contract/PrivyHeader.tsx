import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraNavigationButton } from '@/components/RumoraNavigationButton'

interface PrivyHeaderProps {
  title: string
  /** Closes in place of going back. */
  isModal?: boolean
  onClose?: () => void
}

export const PrivyHeader = ({ title, isModal, onClose }: PrivyHeaderProps) => (
  <RumoraHeader
    title={title}
    renderLeftItem={() => !isModal && <RumoraNavigationButton onPress={onClose} />}
    renderRightItem={() => isModal && <RumoraNavigationButton type="close" onPress={onClose} />}
  />
)
