import { useEffect, useState } from 'react'

/** As long as a finger needs to stop that is already on its way. */
const REACTION_TIME = 400

/**
 * What a press on a player does, by the pick that the user may make now. The buttons sleep for a
 * moment when a turn begins or ends: a pick can't be taken back, and with each the next player has
 * slid under the finger.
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
