import type { KeepCaret } from './types'

export const keepCaret: KeepCaret = ({ target }) => {
  const input = target as unknown as HTMLInputElement
  // Inputs for e-mail addresses have no `selectionStart`.
  if (input.selectionStart === null) return
  const fromEnd = input.value.length - input.selectionStart
  queueMicrotask(() => {
    const caret = input.value.length - fromEnd
    if (input.selectionStart !== caret) input.setSelectionRange(caret, caret)
  })
}
