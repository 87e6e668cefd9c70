import { useState, type ReactNode, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { FailureView } from '@/components/FailureView'
import { FormFrame, type FormFrameHandle } from '@/components/fields/FormFrame'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraButton } from '@/components/RumoraButton'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraNavigationButton } from '@/components/RumoraNavigationButton'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { Layout } from '@/components/StyleConstants'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { reasonText } from '@/core/texts/reasonText'

import { requestViewing } from '../../actions'
import type { ViewingRequest } from '../../leadActions'

interface ViewingFormProps {
  frame: Ref<FormFrameHandle>
  /** Of the button that sends it. */
  caption: string
  isLoading?: boolean
  /** Loads what the form could not get and does not work without. */
  onRetry?: () => void
  /** What is asked for; nothing while something is wrong with it. */
  getRequest: () => ViewingRequest | undefined
  children: ReactNode
}

/** A request to see a home before renting it, and then how it went. Without an answer the form stays, still filled. */
export function ViewingForm({ frame, caption, isLoading = false, onRetry, getRequest, children }: ViewingFormProps) {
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
    if (result.status === undefined) DropdownHolder.alert('error', '', DEFAULT_ERROR_MESSAGE)
    else setOutcome(result.status === 'failed' ? { reason: result.reason } : {})
  }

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
      {onRetry ? (
        <FailureView reason={DEFAULT_ERROR_MESSAGE} onRetry={onRetry} />
      ) : outcome ? (
        <Outcome {...outcome} />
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

/** Thanks, unless there is a reason why not. */
function Outcome({ reason }: { reason?: string }) {
  const t = useTexts()
  const isSent = reason === undefined
  return (
    <>
      <View style={styles.outcome} aria-live="polite">
        <RumoraText role="heading" size={28} bold style={styles.centred}>
          {t(isSent ? 'common.thankyou' : 'requestViewing.reqFailed')}
        </RumoraText>
        {!isSent && (
          <RumoraText size={16} style={styles.centred}>
            {reasonText(reason, t)}
          </RumoraText>
        )}
        <RumoraText size={16} style={styles.centred}>
          {t(isSent ? 'requestViewing.reqSuccess' : 'requestViewing.pleaseContact')}
        </RumoraText>
      </View>
      {isSent && (
        <BottomBar>
          <RumoraButton
            caption={t('common.prevScreen')}
            onPress={NavigationService.goBack}
            accessibilityLabel="previous-screen-button"
          />
        </BottomBar>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  form: { gap: Layout.smallMargin },
  outcome: { flex: 1, justifyContent: 'center', gap: Layout.baseMargin, padding: Layout.hugeMargin },
  centred: { textAlign: 'center' },
})
