import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'

import type { RegisterRoots } from './types'

export const registerRoots: RegisterRoots = roots => {
  // Expo's native code starts the component that is registered here.
  registerRootComponent(roots.Rumora)
  AppRegistry.registerComponent('Rumora', () => roots.Rumora)
  AppRegistry.registerComponent('IncomingCall', () => roots.IncomingCall)
}
