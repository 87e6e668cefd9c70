export interface Position {
  latitude: number
  longitude: number
}

/**
 * Asks for permission and returns the user's position. Returns undefined if the user refuses or no position is found
 * within ten seconds.
 */
export type GetPosition = () => Promise<Position | undefined>
