interface Answer {
  text: string
  /** Runs once the question is closed. */
  onPress?: () => unknown
}

interface Question {
  title?: string
  message?: string
  /** The buttons; the last one is the main one. By default "OK". */
  buttons?: Answer[]
  /** Whether it also closes without an answer, by a press beside it or by going back. */
  isDismissible?: boolean
  onDismiss?: () => void
}

/** Shows a dialog above everything until the user has answered. */
export type AskUser = (question: Question) => void
