import { perStore } from './perStore'

/**
 * Follows the changes of one league. An action can end long after the league has answered, or later
 * than a newer one. Its reply then lacks what has been changed since.
 */
const createChangeOrder = () => {
  let begun = 0
  let ended = 0
  /** Number of the newest change that has ended. */
  let newest = 0

  return {
    /** Runs a change whose reply only contains what was added, so it is never outdated. */
    addition: async <Reply>(run: () => Promise<Reply>) => {
      try {
        return { isOvertaken: false, reply: await run() }
      } finally {
        ended += 1
      }
    },
    /** Runs a change. `isOvertaken` tells that a newer one has ended before. */
    change: async <Reply>(run: () => Promise<Reply>) => {
      begun += 1
      const own = begun
      try {
        const reply = await run()
        return { isOvertaken: newest > own, reply }
      } finally {
        ended += 1
        newest = Math.max(newest, own)
      }
    },
    /** Runs a load, and runs it again if a change has ended meanwhile. */
    load: async <Reply>(run: () => Promise<Reply>) => {
      for (;;) {
        const known = ended
        const reply = await run()
        if (ended === known) return { isOvertaken: false, reply }
      }
    },
  }
}

const ordersOf = perStore<ReturnType<typeof createChangeOrder>>()

export const changeOrderOf = (getState: object, leagueId: string) => {
  const orders = ordersOf(getState)
  const order = orders.get(leagueId) ?? createChangeOrder()
  orders.set(leagueId, order)
  return order
}
