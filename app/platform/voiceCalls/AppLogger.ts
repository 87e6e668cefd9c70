import { OS } from '@/core/constants'

const prefix = `[SampleApp_${OS}]`

/** What happens to calls, for whoever looks at the console of a development build. */
export const AppLogger = {
  debug: (...words: string[]) => console.debug(prefix, ...words),
  warn: (...words: string[]) => console.warn(prefix, ...words),
}
