import type { KeepCaret } from './types'

export const keepCaret: KeepCaret = ({ target }) => {
  const input = target as unknown as HTMLInputElement
  // `selectionStart` is null for inputs of the type "email".
  if (input.selectionStart === null) return
  const fromEnd = input.value.length - input.selectionStart
  queueMicrotask(() => {
    const caret = Math.max(0, input.value.length - fromEnd)
    if (input.selectionStart !== caret) input.setSelectionRange(caret, caret)
  })
}
