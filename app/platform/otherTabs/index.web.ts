import type { OnStoredElsewhere } from './types'

export const onStoredElsewhere: OnStoredElsewhere = (key, hear) => {
  // The key is null when everything has been removed.
  const listen = ({ key: changed }: StorageEvent) => (changed === key || changed === null) && hear()
  addEventListener('storage', listen)
  return () => removeEventListener('storage', listen)
}
