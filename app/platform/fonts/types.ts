/** Loads a font of the app under a name. */
export type LoadFont = (name: string, file: number) => Promise<unknown>
