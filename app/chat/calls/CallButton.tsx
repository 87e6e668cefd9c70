import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'

import { SBIcon } from './SBIcon'

interface CallButtonProps {
  icon: ComponentProps<typeof SBIcon>['icon']
  name: string
  /** Only set for toggle buttons. */
  isOn?: boolean
  disabled?: boolean
  onPress: () => void
  accessibilityLabel: string
}

export const CallButton = ({ icon, name, isOn, disabled, onPress, accessibilityLabel }: CallButtonProps) => (
  <RumoraPressable
    {...generateTestLabel(accessibilityLabel)}
    aria-label={name}
    role={isOn === undefined ? 'button' : 'switch'}
    aria-checked={isOn}
    disabled={disabled}
    onPress={onPress}
    style={styles.button}
  >
    <SBIcon icon={icon} size={64} />
  </RumoraPressable>
)

const styles = StyleSheet.create({ button: { borderRadius: 32 } })
