import { OS } from '@/core/constants'

const prefix = `[SampleApp_${OS}]`

/** Logs call events to the console, for debugging. */
export const AppLogger = {
  debug: (...words: string[]) => console.debug(prefix, ...words),
  warn: (...words: string[]) => console.warn(prefix, ...words),
}
