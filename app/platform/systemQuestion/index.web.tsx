import { useEffect, useRef, type CSSProperties } from 'react'
import { createRoot } from 'react-dom/client'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useBackOverScreens } from '@/components/useHardwareBack'
import { useTexts } from '@/core/texts/i18n'

import type { AskUser } from './types'

/** Renders the dialog outside the app's root element, because it must work before the app is rendered. */
export const askUser: AskUser = question => {
  const place = document.body.appendChild(document.createElement('div'))
  const root = createRoot(place)
  const remove = () => {
    root.unmount()
    place.remove()
  }
  root.render(<QuestionDialog {...question} onClose={remove} />)
}

type QuestionDialogProps = Parameters<AskUser>[0] & { onClose: () => void }

function QuestionDialog(props: QuestionDialogProps) {
  const t = useTexts()
  const { title, message, buttons = [{ text: t('common.OK') }], isDismissible = true, onDismiss, onClose } = props
  const dialog = useRef<HTMLDialogElement>(null)

  function close(action?: () => unknown) {
    dialog.current?.close()
    onClose()
    action?.()
  }
  const dismiss = () => {
    if (isDismissible) close(onDismiss)
    return true
  }

  /** Opens the dialog and focuses the dialog itself. Otherwise browsers focus the first button and outline it. */
  function open() {
    dialog.current?.showModal()
    dialog.current?.focus()
  }
  useEffect(open, [])
  useBackOverScreens(dismiss)

  return (
    <dialog
      ref={dialog}
      role="alertdialog"
      tabIndex={-1}
      aria-label={title || message}
      style={column}
      onClick={event => event.target === event.currentTarget && dismiss()}
      onCancel={event => {
        event.preventDefault()
        dismiss()
      }}
      // Opens the dialog again, because browsers close it at a second press of Escape, whatever `onCancel` does.
      onClose={open}
    >
      <View style={styles.box}>
        {title ? (
          <RumoraText size={16} bold>
            {title}
          </RumoraText>
        ) : null}
        {message ? <RumoraText size={14}>{message}</RumoraText> : null}
        <View style={styles.buttons}>
          {buttons.map(({ text, onPress }, index) => (
            <RumoraButton
              key={text}
              caption={text}
              type={index === buttons.length - 1 ? 'flat' : 'bordered'}
              style={styles.button}
              onPress={() => close(onPress)}
              accessibilityLabel={`answer-${text}`}
            />
          ))}
        </View>
      </View>
    </dialog>
  )
}

/** The backdrop is only as wide as the app, so that the space beside the app is not dimmed. */
const column: CSSProperties = {
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  boxSizing: 'border-box',
  width: '100%',
  maxWidth: Layout.columnWidth,
  height: '100%',
  maxHeight: '100%',
  border: 0,
  outline: 'none',
  padding: Layout.hugeMargin,
  backgroundColor: Colors.overlayDarkerblack,
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    gap: Layout.smallMargin,
    padding: Layout.mediumMargin,
    borderRadius: Layout.mediumRadius,
    backgroundColor: Colors.white,
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: Layout.smallMargin, marginTop: Layout.smallMargin },
  button: { flexGrow: 1, maxWidth: '100%' },
})
