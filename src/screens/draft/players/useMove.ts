import { useEffect, useState } from 'react'

/** In ms. Users need this time to notice a change before they press. */
const REACTION_TIME = 400

/**
 * What a press on a player does. `turn` is the id of the pick that the user can make now.
 * When a turn begins or ends, the buttons are disabled for a moment: each pick moves another player
 * under the user's finger, and users can't undo their picks.
 */
export const useMove = (turn = '') => {
  const [awakeFor, setAwakeFor] = useState<string | undefined>(turn)
  useEffect(() => {
    const timer = setTimeout(() => setAwakeFor(turn), REACTION_TIME)
    return () => {
      clearTimeout(timer)
      setAwakeFor(undefined)
    }
  }, [turn])
  if (awakeFor !== turn) return 'DISABLED'
  return turn ? 'PICK' : 'QUEUE'
}

export type Move = ReturnType<typeof useMove>
