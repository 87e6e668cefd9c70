import { useState, type ReactNode, type Ref } from 'react'
import { StyleSheet } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { FailureView } from '@/components/FailureView'
import { FormFrame, type FormFrameHandle } from '@/components/fields/FormFrame'
import { Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { NO_RESPONSE } from '@/core/http/ask'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { requestViewing } from '../actions'
import type { ViewingRequest } from './leadActions'
import { Outcome } from './Outcome'

interface ViewingFormProps {
  frame: Ref<FormFrameHandle>
  /** The text of the submit button. */
  caption: string
  isLoading?: boolean
  /** Why the data for the form failed to load. */
  failure?: string
  /** Loads the data for the form again. */
  onRetry?: () => void
  /** Returns the request to send, or undefined if a field is not valid. */
  getRequest: () => ViewingRequest | undefined
  children: ReactNode
}

/** A form to request a viewing. After sending, it shows the result. Without a response, it keeps its content. */
export function ViewingForm({
  frame,
  caption,
  isLoading = false,
  failure,
  onRetry,
  getRequest,
  children,
}: ViewingFormProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const [isSending, setIsSending] = useState(false)
  const [outcome, setOutcome] = useState<{ reason?: string }>()

  async function send() {
    const request = getRequest()
    if (!request) return
    setIsSending(true)
    const result = await dispatch(requestViewing(request))
    setIsSending(false)
    if (result.status === 'success') setOutcome({})
    else if (result.errorCode === NO_RESPONSE) DropdownHolder.alert('error', '', result.reason)
    else setOutcome({ reason: result.reason })
  }

  const isSent = outcome?.reason === undefined

  return (
    <RumoraScreen
      header={
        <RumoraHeader
          title={t('requestViewing.title')}
          renderRightItem={() => <RumoraNavigationButton type="close" />}
        />
      }
      isBusy={isSending || isLoading}
    >
      {failure ? (
        <FailureView reason={failure} onRetry={onRetry} />
      ) : outcome ? (
        <Outcome
          {...outcome}
          heading={t(isSent ? 'common.thankyou' : 'requestViewing.reqFailed')}
          message={t(isSent ? 'requestViewing.reqSuccess' : 'requestViewing.pleaseContact')}
        />
      ) : (
        <>
          <FormFrame handle={frame} style={styles.form}>
            {children}
          </FormFrame>
          <BottomBar>
            <RumoraButton caption={caption} onPress={send} accessibilityLabel="request-viewing-button" />
          </BottomBar>
        </>
      )}
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  form: { gap: Layout.smallMargin },
})
