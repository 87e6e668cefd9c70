import type { TakeFocus } from './types'

export const takeFocus: TakeFocus = (view, onEscape) => {
  const before = document.activeElement as HTMLElement | null
  const element = view as unknown as HTMLElement
  const listen = ({ key }: KeyboardEvent) => key === 'Escape' && onEscape()

  element.addEventListener('keydown', listen)
  element.focus({ preventScroll: true })
  return () => {
    element.removeEventListener('keydown', listen)
    before?.focus({ preventScroll: true })
  }
}
