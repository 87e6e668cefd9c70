interface DialogButton {
  text: string
  /** Called after the dialog has closed. */
  onPress?: () => unknown
}

interface Dialog {
  title?: string
  message?: string
  /** The last button is the primary one. By default, there is only "OK". */
  buttons?: DialogButton[]
  /** Whether the back button or a press beside the dialog closes it without an answer. True by default. */
  isDismissible?: boolean
  onDismiss?: () => void
}

/** Shows a dialog above everything else. */
export type AskUser = (dialog: Dialog) => void
