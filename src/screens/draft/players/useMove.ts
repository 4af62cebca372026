import { useEffect, useState } from 'react'

/** As long as a finger needs to stop that is already on its way. */
const REACTION_TIME = 400

/**
 * What a press on a player does. His flag turns into the button that drafts him, which can't be
 * taken back, so that one sleeps for a moment when the user's turn begins.
 */
export const useMove = (canTake: boolean) => {
  const [isAwake, setAwake] = useState(canTake)
  useEffect(() => {
    if (!canTake) return
    const timer = setTimeout(() => setAwake(true), REACTION_TIME)
    return () => {
      clearTimeout(timer)
      setAwake(false)
    }
  }, [canTake])
  if (!canTake) return 'QUEUE'
  return isAwake ? 'PICK' : 'DISABLED'
}

export type Move = ReturnType<typeof useMove>
