// Who goes for the new player, in the order chosen. A team with room can also fill an empty place.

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

/** Each drop makes a claim of its own, so there may be several; an add has one. */
export const chooseDrop = (chosen: Drops, drop: string, isClaim: boolean): Drops => {
  const isChosen = chosen.includes(drop)
  if (!isClaim) return isChosen && drop === EMPTY_PLACE ? [] : [drop]
  if (isChosen) return chosen.filter((other) => other !== drop)
  return drop === EMPTY_PLACE ? [drop, ...chosen] : [...chosen, drop]
}
