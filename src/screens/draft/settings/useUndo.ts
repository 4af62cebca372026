import { useEffect, useState } from 'react'

/** In ms. Users need this time to see what has been undone. */
const REACTION_TIME = 1000
/** In ms. The server answers within this time, or not at all. */
const LONGEST_ANSWER = 8000

/**
 * For the button that undoes the last pick, which is `pickedId`'s. `isPending` is true from a press
 * until the user has seen its result, so that a second press doesn't undo another pick.
 */
export const useUndo = (pickedId: string | undefined, send: () => boolean) => {
  const [undoneId, setUndoneId] = useState<string>()
  useEffect(() => {
    if (!undoneId) return
    const pause = undoneId === pickedId ? LONGEST_ANSWER : REACTION_TIME
    const timer = setTimeout(() => setUndoneId(undefined), pause)
    return () => clearTimeout(timer)
  }, [pickedId, undoneId])
  return {
    isPending: Boolean(undoneId),
    undo: () => {
      if (send()) setUndoneId(pickedId)
    },
  }
}
