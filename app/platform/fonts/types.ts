/** Loads a font file of the app and registers it under the given name. */
export type LoadFont = (name: string, file: number) => Promise<unknown>
