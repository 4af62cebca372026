const openProfiles = new Map<string, number>()

const changeCount = (playerId: string, change: 1 | -1) => {
  const count = Math.max(0, (openProfiles.get(playerId) ?? 0) + change)
  openProfiles.set(playerId, count)
  return count
}

/** Call when a profile of the player opens. Returns how many are open. */
export const incrementPlayerDetailCount = (playerId: string): number => changeCount(playerId, 1)

/** Call when a profile of the player closes. At 0, the player's details can be removed. */
export const decrementPlayerDetailCount = (playerId: string): number => changeCount(playerId, -1)
