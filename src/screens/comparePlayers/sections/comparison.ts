import type { LeagueSettings } from '@/domain/league/types'
import type { VuzazadPlayer } from '@/domain/player/types'
import type { PlayerStatsState } from '@/domain/playerStats/types'
import type { QorState } from '@/domain/qor/types'
import { decimal } from '@/util/conversions'

/** A value of the left player and one of the right player. */
export type Pair<Value> = readonly [Value, Value]

/** The two players, and the data to compare them. */
export interface Comparison {
  readonly players: Pair<VuzazadPlayer>
  readonly selectedId: { readonly season: string; readonly week: number }
  readonly leagueSettings: LeagueSettings | null | undefined
  readonly playerStatsState: Pick<PlayerStatsState, 'advancedStats' | 'stats'>
  readonly qorState: Pick<QorState, 'qorTeams'>
}

export const ofBoth = <Of, Value>([left, right]: Pair<Of>, read: (side: Of) => Value) =>
  [read(left), read(right)] as const

interface Judgement {
  readonly isLowerBetter?: boolean
  /** Replaces an unknown value; default: 0. */
  readonly missing?: number
}

/** Positive if the right player's value is better, negative if the left one's is. */
export const getDifference = (
  values: Pair<unknown>,
  { isLowerBetter = false, missing = 0 }: Judgement = {},
) => {
  const [left, right] = ofBoth(values, (value) => decimal(value) ?? missing)
  return isLowerBetter ? left - right : right - left
}
