import type { UseScrollRest, WhenScrollRests } from './types'

export const useScrollRest: UseScrollRest = () => true

export const whenScrollRests: WhenScrollRests = callBack => void callBack()
