import { Pressable as PhonePressable } from 'react-native'

import type { Pressable as Control } from './types'

export const Pressable: Control = PhonePressable
