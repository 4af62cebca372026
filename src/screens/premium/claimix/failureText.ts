import { textOrEmpty } from '@/util/conversions'
import { valueAt } from '@/util/shapeRecord'

export const NO_PLAYER_DATA = 'Error fetching player data'

/** What the league said of a failed load of its players. */
export const failureText = (error: unknown) => {
  const errors = valueAt(error, 'data', 'errors')
  const [first]: unknown[] = Array.isArray(errors) ? errors : []
  return textOrEmpty(valueAt(first, 'title')) || NO_PLAYER_DATA
}
