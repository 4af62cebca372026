export interface PositionOptions {
  readonly enableHighAccuracy?: boolean
  /** In milliseconds. */
  readonly timeout?: number
}

export interface Position {
  readonly latitude: number
  readonly longitude: number
}

/** No package that reads an Android device's position is installed yet. */
export const currentPosition = async (_options: PositionOptions): Promise<Position> => {
  throw new Error('Location is not available')
}
