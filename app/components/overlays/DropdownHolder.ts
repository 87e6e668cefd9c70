import { i18n } from '@/core/texts/i18n'
import { reasonText } from '@/core/texts/reasonText'
import { askUser } from '@/platform/systemQuestion'

export type AlertType = 'success' | 'warn' | 'error' | 'info'

interface DropDown {
  show: (type: AlertType, title: string, message: string, onPress?: () => void) => void
}

/** Shows short messages at the top of the screen. It can be called from anywhere. */
export const DropdownHolder = {
  dropDown: null as DropDown | null,

  setDropDown(dropDown: DropDown | null) {
    DropdownHolder.dropDown = dropDown
  },

  getDropDown: () => DropdownHolder.dropDown,

  alert(type: AlertType, title: string, message = '', onPress?: () => void) {
    const words = { title: reasonText(title, i18n.t), message: reasonText(message, i18n.t) }
    if (DropdownHolder.dropDown) DropdownHolder.dropDown.show(type, words.title, words.message, onPress)
    else askUser(words)
  },
}
