import type { UseScrollRest } from './types'

export const useScrollRest: UseScrollRest = () => true
