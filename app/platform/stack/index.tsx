import { createNativeStackNavigator } from '@react-navigation/native-stack'

import type { CreateStack } from './types'

export const createStack: CreateStack = createNativeStackNavigator
