import type { ReactNode, Ref } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { FormFrame, type FormFrameHandle } from '@/components/fields/FormFrame'
import { Layout } from '@/components/looks/StyleConstants'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'

interface EntryScreenProps {
  title?: string
  /** Called instead of going back. */
  onClose?: () => unknown
  canClose?: boolean
  isBusy?: boolean
  /** `frame` of `useForm`. */
  frame?: Ref<FormFrameHandle>
  children: ReactNode
}

/** The frame of sign-in, registration and similar short forms. */
export function EntryScreen({ title, onClose, canClose = true, isBusy, frame, children }: EntryScreenProps) {
  return (
    <RumoraScreen
      isBusy={isBusy}
      header={
        <RumoraHeader
          title={title}
          renderRightItem={() => canClose && <RumoraNavigationButton type="close" onPress={onClose} />}
        />
      }
    >
      <FormFrame handle={frame} style={styles.form}>
        {children}
      </FormFrame>
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({ form: { gap: Layout.baseMargin } })
