import { askUser } from '@/platform/systemQuestion'

export type AlertType = 'success' | 'warn' | 'error' | 'info'

interface DropDown {
  show: (type: AlertType, title: string, message: string) => void
}

/** Gives short feedback from anywhere, on the alert that drops in from the top. */
export const DropdownHolder = {
  dropDown: null as DropDown | null,

  setDropDown(dropDown: DropDown | null) {
    DropdownHolder.dropDown = dropDown
  },

  alert(type: AlertType, title: string, message = '') {
    if (DropdownHolder.dropDown) DropdownHolder.dropDown.show(type, title, message)
    else askUser({ title, message })
  },
}
