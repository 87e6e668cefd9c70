import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraHeader } from '@/components/RumoraHeader'

interface PrivyHeaderProps {
  title: string
  /** Whether it has a cross on the right in place of the arrow back. */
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
