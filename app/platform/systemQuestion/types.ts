interface Answer {
  text: string
  /** Runs once the question is closed. */
  onPress?: () => unknown
}

interface Question {
  title?: string
  message?: string
  /** The last one is the main one. Without any: "OK". */
  buttons?: Answer[]
  /** Whether it also closes without an answer, by a press beside it or by going back. */
  isDismissible?: boolean
  onDismiss?: () => void
}

/** Stops everything until the user has answered. */
export type AskUser = (question: Question) => void
