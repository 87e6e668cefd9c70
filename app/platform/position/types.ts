export interface Position {
  latitude: number
  longitude: number
}

/**
 * The user's position, after asking for the permission. Undefined when it is refused or not found within ten seconds.
 */
export type GetPosition = () => Promise<Position | undefined>
