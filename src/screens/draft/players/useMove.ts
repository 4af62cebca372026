import { REPETITION_TIME, useNoticed } from '@/loading/useNoticed'

/**
 * What a press on a player does. `turn` is the id of the pick that the user can make now.
 * When a turn begins or ends, the buttons are disabled for a moment: each pick moves another player
 * under the user's finger, and users can't undo their picks. `isMoving`: a pick is under way. If the
 * user's next turn follows at once, a repeated press must not pick another player.
 */
export const useMove = (turn = '', isMoving = false) => {
  const isNoticed = useNoticed(turn)
  const step = isMoving ? 'moving' : 'moved'
  const isOver = useNoticed(step, (_before, now) => now === 'moving', REPETITION_TIME)
  if (!isNoticed || isMoving || (turn && !isOver)) return 'DISABLED'
  return turn ? 'PICK' : 'QUEUE'
}

export type Move = ReturnType<typeof useMove>
