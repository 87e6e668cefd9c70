import type { OnStoredElsewhere } from './types'

export const onStoredElsewhere: OnStoredElsewhere = (key, onChange) => {
  // The key is null when the whole storage has been cleared.
  const listen = ({ key: changed }: StorageEvent) => (changed === key || changed === null) && onChange()
  addEventListener('storage', listen)
  return () => removeEventListener('storage', listen)
}
