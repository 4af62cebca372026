import type { StatLine } from '@/domain/player/types'
import type { ErrorMessages } from '@/store/errors'

type ById<Value> = Readonly<Record<string, Value>>

/** Season → week → line; the key "season" holds season → the line of its totals. */
export type SeasonWeekStats = ById<ById<StatLine>>

export type StatsByPlayer = ById<SeasonWeekStats>

export interface PlayerStatsState {
  readonly status: string
  readonly errors?: ErrorMessages | null
  readonly stats?: StatsByPlayer | undefined
  readonly projectedStats?: StatsByPlayer | null
  /** Projections that follow the running games. */
  readonly projectedLiveStats?: StatsByPlayer | null
  readonly advancedStats?: StatsByPlayer
  /** The last live update, which the next request names. */
  readonly statUpdateId?: number | string | null | undefined
  /** League-wide person id → player id. */
  readonly globalEntityIds?: ById<string>
}
