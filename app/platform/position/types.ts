export interface Position {
  latitude: number
  longitude: number
}

/** Asks the user first, when nobody has yet. Gives nothing when it is refused or can't be found in ten seconds. */
export type GetPosition = () => Promise<Position | undefined>
