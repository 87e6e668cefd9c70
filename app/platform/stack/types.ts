import type { createNativeStackNavigator } from '@react-navigation/native-stack'

export type CreateStack = () => ReturnType<typeof createNativeStackNavigator<Record<string, object | undefined>>>
