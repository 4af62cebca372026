import type { StatLine } from '@/domain/player/types'
import type { ErrorMessages } from '@/store/errors'

type ById<Value> = Readonly<Record<string, Value>>

export type LinesByPlayer = ById<StatLine>

/**
 * Season → week → player id → statistics. Under the key "season": season → player id → totals.
 * Grouped by week, so that a live poll only replaces one week.
 */
export type StatsByWeek = ById<ById<LinesByPlayer>>

/** Of one player: season → week → statistics. Under the key "season": season → totals. */
export type SeasonWeekStats = ById<ById<StatLine>>

export interface PlayerStatsState {
  readonly status: string
  readonly errors?: ErrorMessages | null
  readonly stats?: StatsByWeek | undefined
  readonly projectedStats?: StatsByWeek | null
  /** Projections that change during games. */
  readonly projectedLiveStats?: StatsByWeek | null
  readonly advancedStats?: StatsByWeek
  /**
   * Kind of statistics → season → weeks that have loaded for whole positions, not just for a profile
   * or a list's page.
   */
  readonly wholeWeeks?: {
    readonly [Map in 'projectedLiveStats' | 'projectedStats' | 'stats']?: ById<ById<true>>
  }
  /** Id of the last live update, sent with the next request. */
  readonly statUpdateId?: number | string | null | undefined
  /** QOR's person id → player id. */
  readonly globalEntityIds?: ById<string>
}
