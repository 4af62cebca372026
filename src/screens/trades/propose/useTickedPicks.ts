import type { PickRow } from '../tradeTeams'
import { useTicks } from '../useTicks'

interface TeamPicks {
  readonly arePicksKnown: boolean
  readonly picks: readonly PickRow[]
}

/** Like `useTicks`, for a team's draft picks. Those that the team no longer has are left out. */
export const useTickedPicks = (
  field: string,
  first: readonly string[],
  { arePicksKnown, picks }: TeamPicks,
) => {
  const [ticked, togglePick] = useTicks(field, first)
  const held = arePicksKnown ? ticked.filter((id) => picks.some((pick) => pick.id === id)) : ticked
  return [held, togglePick] as const
}
