import { useNoticed } from '@/loading/useNoticed'

/**
 * What a press on a player does. `turn` is the id of the pick that the user can make now.
 * When a turn begins or ends, the buttons are disabled for a moment: each pick moves another player
 * under the user's finger, and users can't undo their picks. `isMoving`: a pick is under way.
 */
export const useMove = (turn = '', isMoving = false) => {
  if (!useNoticed(turn) || isMoving) return 'DISABLED'
  return turn ? 'PICK' : 'QUEUE'
}

export type Move = ReturnType<typeof useMove>
