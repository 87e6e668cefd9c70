import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'

import type { RegisterRoots } from './types'

export const registerRoots: RegisterRoots = roots => {
  // What Expo's own start opens has no name of ours.
  registerRootComponent(roots.Rumora)
  AppRegistry.registerComponent('Rumora', () => roots.Rumora)
  AppRegistry.registerComponent('IncomingCall', () => roots.IncomingCall)
}
