import type { createNativeStackNavigator } from '@react-navigation/native-stack'

/** A navigator whose screens lie over each other. */
export type CreateStack = () => ReturnType<typeof createNativeStackNavigator<Record<string, object | undefined>>>
