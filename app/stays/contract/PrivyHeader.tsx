import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraHeader } from '@/components/RumoraHeader'

interface PrivyHeaderProps {
  title: string
  /** Whether the header has a close button on the right, in place of the back button on the left. */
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
