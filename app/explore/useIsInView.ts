import { useIsFocused } from '@react-navigation/native'

import { useIsForeground } from '@/components/useIsForeground'

/** Whether the user has the home tab in front of him. */
export function useIsInView() {
  const isFocused = useIsFocused()
  const isForeground = useIsForeground()
  return isFocused && isForeground
}
