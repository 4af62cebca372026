// The players to drop for the new one, in the order of selection. `EMPTY_PLACE` stands for no drop,
// and comes first.

export const EMPTY_PLACE = ''

type Drops = readonly string[]

interface Start {
  readonly dropPlayerId: string
  readonly hasRoom: boolean
}

export const firstDrops = ({ dropPlayerId, hasRoom }: Start): Drops => {
  if (dropPlayerId) return [dropPlayerId]
  return hasRoom ? [EMPTY_PLACE] : []
}

/** An add has at most one drop. A claim can have several, each sent as a separate claim. */
export const chooseDrop = (chosen: Drops, drop: string, isClaim: boolean): Drops => {
  const isChosen = chosen.includes(drop)
  if (!isClaim) return isChosen && drop === EMPTY_PLACE ? [] : [drop]
  if (isChosen) return chosen.filter((other) => other !== drop)
  return drop === EMPTY_PLACE ? [drop, ...chosen] : [...chosen, drop]
}
