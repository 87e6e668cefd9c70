import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { copy } from '@/platform/clipboard'

import { DropdownHolder } from './overlays/DropdownHolder'

/** Copies a text to the clipboard. Then shows the message, or an error if that failed. */
export async function copyText(text: string, message: string) {
  if (await copy(text)) DropdownHolder.alert('success', message)
  else DropdownHolder.alert('error', '', DEFAULT_ERROR_MESSAGE)
}
