import type { OnStoredElsewhere } from './types'

/** A phone runs the app once. */
export const onStoredElsewhere: OnStoredElsewhere = () => () => undefined
