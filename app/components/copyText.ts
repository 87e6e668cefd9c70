import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { copy } from '@/platform/clipboard'

import { DropdownHolder } from './overlays/DropdownHolder'

/** Copies a text to the clipboard, and then shows `message`, or an error if the text could not be copied. */
export async function copyText(text: string, message: string) {
  if (await copy(text)) DropdownHolder.alert('success', message)
  else DropdownHolder.alert('error', '', DEFAULT_ERROR_MESSAGE)
}
