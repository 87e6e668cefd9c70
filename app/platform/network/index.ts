import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network'

import type { OnReachability } from './types'

export const onReachability: OnReachability = listener => {
  const tell = ({ isInternetReachable }: NetworkState) => listener(isInternetReachable === true)
  const subscription = addNetworkStateListener(tell)
  getNetworkStateAsync().then(tell, () => undefined)
  return () => subscription.remove()
}
