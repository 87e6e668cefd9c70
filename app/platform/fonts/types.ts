/** Makes a font of the app usable under a name. */
export type LoadFont = (name: string, file: number) => Promise<unknown>
