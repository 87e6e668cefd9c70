import { useIsFocused } from '@react-navigation/native'

import { useIsForeground } from '@/components/useIsForeground'

/** Whether the home tab is visible. */
export function useIsInView() {
  const isFocused = useIsFocused()
  const isForeground = useIsForeground()
  return isFocused && isForeground
}
