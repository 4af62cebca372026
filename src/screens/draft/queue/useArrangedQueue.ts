import { useEffect, useState } from 'react'

/** By then the server has answered, or won't. */
const PATIENCE = 3000

/** The queue as the user has just arranged it, until the server's own order has come. */
export const useArrangedQueue = (queue: readonly string[]) => {
  const [arranged, setArranged] = useState<readonly string[] | null>(null)
  useEffect(() => {
    if (!arranged) return
    const timer = setTimeout(() => setArranged(null), PATIENCE)
    return () => clearTimeout(timer)
  }, [arranged])
  const kept = arranged?.filter((playerId) => queue.includes(playerId)) ?? queue
  return {
    arrange: setArranged,
    // Whoever has been queued since stands at the end.
    order: [...kept, ...queue.filter((playerId) => !kept.includes(playerId))],
  }
}
