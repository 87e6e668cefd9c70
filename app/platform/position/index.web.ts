import type { GetPosition } from './types'

export const getPosition: GetPosition = () =>
  new Promise(resolve =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      () => resolve(undefined),
      { timeout: 10_000, maximumAge: 10_000 },
    ),
  )
