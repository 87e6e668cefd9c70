import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { copy } from '@/platform/clipboard'

import { DropdownHolder } from './overlays/DropdownHolder'

/** Puts a text on the clipboard, and says whether it lies there now. */
export async function copyText(text: string, message: string) {
  if (await copy(text)) DropdownHolder.alert('success', message)
  else DropdownHolder.alert('error', '', DEFAULT_ERROR_MESSAGE)
}
