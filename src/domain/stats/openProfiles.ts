const openProfiles = new Map<string, number>()

const changeCount = (playerId: string, change: 1 | -1) => {
  const count = Math.max(0, (openProfiles.get(playerId) ?? 0) + change)
  openProfiles.set(playerId, count)
  return count
}

/** Call when a profile of the player opens; gives how many are open. */
export const incrementPlayerDetailCount = (playerId: string): number => changeCount(playerId, 1)

/** Call when one closes; at 0 nobody needs the player's details any more. */
export const decrementPlayerDetailCount = (playerId: string): number => changeCount(playerId, -1)
