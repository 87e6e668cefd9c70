import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { MessageView } from '@/components/MessageView'

interface NothingSavedProps {
  icon: ComponentProps<typeof MessageView>['icon']
  message: string
  /** The text of the button. */
  caption: string
  onAdd: () => void
}

export const NothingSaved = ({ icon, message, caption, onAdd }: NothingSavedProps) => (
  <MessageView icon={icon} message={message}>
    <RumoraButton
      caption={caption}
      noFormatting
      icon="plus"
      onPress={onAdd}
      style={styles.button}
      accessibilityLabel="add-button"
    />
  </MessageView>
)

const styles = StyleSheet.create({ button: { minWidth: 200 } })
