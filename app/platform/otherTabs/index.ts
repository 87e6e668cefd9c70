import type { OnStoredElsewhere } from './types'

/** On phones there is only one instance of the app. */
export const onStoredElsewhere: OnStoredElsewhere = () => () => undefined
