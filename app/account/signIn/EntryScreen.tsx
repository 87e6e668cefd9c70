import type { ReactNode, Ref } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { FormFrame, type FormFrameHandle } from '@/components/fields/FormFrame'
import { Layout } from '@/components/looks/StyleConstants'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'

interface EntryScreenProps {
  title?: string
  /** Called when the user presses the close button. By default, the button goes back. */
  onClose?: () => unknown
  canClose?: boolean
  isBusy?: boolean
  /** The `frame` that `useForm` returns. */
  frame?: Ref<FormFrameHandle>
  children: ReactNode
}

/** The layout of the sign-in, the registration and similar short forms. */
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
