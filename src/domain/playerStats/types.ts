import type { StatLine } from '@/domain/player/types'
import type { ErrorMessages } from '@/store/errors'

type ById<Value> = Readonly<Record<string, Value>>

export type LinesByPlayer = ById<StatLine>

/**
 * Season → week → player → line; the key "season" holds season → player → the line of his totals.
 * A live poll brings a week of everybody, so that it only has to put another week in its place.
 */
export type StatsByWeek = ById<ById<LinesByPlayer>>

/** Of one player: season → week → line; the key "season" holds season → the line of its totals. */
export type SeasonWeekStats = ById<ById<StatLine>>

export interface PlayerStatsState {
  readonly status: string
  readonly errors?: ErrorMessages | null
  readonly stats?: StatsByWeek | undefined
  readonly projectedStats?: StatsByWeek | null
  /** Projections that follow the running games. */
  readonly projectedLiveStats?: StatsByWeek | null
  readonly advancedStats?: StatsByWeek
  /**
   * Season → the weeks of which everybody's lines have come; a profile or a page of players brings
   * those of some.
   */
  readonly wholeWeeks?: {
    readonly [Map in 'projectedLiveStats' | 'projectedStats' | 'stats']?: ById<ById<true>>
  }
  /** The last live update, which the next request names. */
  readonly statUpdateId?: number | string | null | undefined
  /** League-wide person id → player id. */
  readonly globalEntityIds?: ById<string>
}
