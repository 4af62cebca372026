/*
 * Turns the browser's callbacks into a promise. The options go to the browser as they are, so
 * without a `timeout` it sets no limit.
 */
import type { Position, PositionOptions } from './position'

export const currentPosition = (options: PositionOptions): Promise<Position> =>
  new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      ({ message }) => reject(new Error(message)),
      options,
    )
  })
