/*
 * Turns weekly stat lines and a league's scoring rules into a player's points: scored so far,
 * projected, and a live mix of the two. `getPlayerPoints` runs one weekly calculation over several
 * stat maps and then combines the results. Two feature flags decide whether sums made by the
 * backend replace the ones worked out here. A missing config or stat line counts as 0 points; the
 * formatter is what tells a missing value from zero.
 */
import { FeatureService } from '@/config/features/FeatureService'
import {
  FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND,
  FEATURE_PLAYER_POINTS,
} from '@/config/features/features'
import type { StatLine, VuzazadPlayer } from '@/domain/player/types'
import { getHeldLine } from '@/domain/playerStats/heldLines'
import type { PlayerStatsState, StatsByWeek } from '@/domain/playerStats/types'
import { getMinutesRemainingInGame, isActiveGame, isPreGame } from '@/domain/qor/gameClock'
import type { QorGame } from '@/domain/qor/types'
import { decimal, wholeNumber } from '@/util/conversions'
import { doesExist } from '@/util/values'
import type { PlayerPoints, ScoringConfig, ScoringRule } from './types'

/**
 * Leaves out the starter slots, so points can be computed without a roster layout.
 */
type Scoring = Pick<ScoringConfig, 'fractionalPts' | 'negativePts'> & {
  readonly stats: Readonly<
    Record<string, Pick<ScoringRule, 'points' | 'scoringType' | 'yardsPerPoint'>>
  >
}

interface ScoredLine {
  readonly scoringConfig: Scoring | null | undefined
  readonly stats: StatLine | null | undefined
}

const yardagePoints = (yards: number, yardsPerPoint: number, scoring: Scoring) => {
  if (!yardsPerPoint) return 0
  const exact = yards / yardsPerPoint
  // `Math.trunc` cuts toward zero: at 10 yards per point, 19 yards give 1 point and -19 give -1,
  // where `Math.floor` would give -2.
  const points = scoring.fractionalPts ? exact : Math.trunc(exact)
  // This floor at 0 covers yardage only. A rule with negative `points` still lowers the total when
  // `negativePts` is off.
  return scoring.negativePts ? points : Math.max(0, points)
}

export const calculatePoints = ({ scoringConfig, stats }: ScoredLine): number => {
  if (!scoringConfig || !stats) return 0
  let total = 0
  // JavaScript sorts whole-number keys, so rounding errors don't depend on the reply's order.
  for (const id of Object.keys(stats)) {
    const rule = scoringConfig.stats[id]
    const amount = rule && decimal(stats[id])
    // Skips stats that the league doesn't score and amounts that come out as 0 or unreadable, so
    // that a NaN can't spoil the sum.
    if (!rule || !amount) continue
    if (rule.scoringType === 'points') total += amount * rule.points
    if (rule.scoringType === 'yards_per_point') {
      total += yardagePoints(amount, rule.yardsPerPoint, scoringConfig)
    }
  }
  return total
}

interface PlayerWeek {
  readonly playerId: string
  readonly scoringConfig: Scoring | null | undefined
  readonly season: string
  readonly week: number
}

/** A player's points in a week. If `FEATURE_PLAYER_POINTS` is on, the server has counted them. */
export const calculatePlayerPoints = ({
  playerId,
  scoringConfig,
  season,
  stats,
  week,
}: PlayerWeek & { readonly stats: StatsByWeek | null | undefined }): number => {
  // Without a week, `getHeldLine` returns the stats of the whole season.
  const line = week ? getHeldLine(stats, { playerId, season, week }) : undefined
  if (FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_POINTS)) {
    // The league's scoring config plays no part here; `pts` is taken from the held line.
    return wholeNumber(line?.pts) || 0
  }
  return calculatePoints({ scoringConfig, stats: line })
}

/** With two decimals; "-" for null and undefined. */
export const formatPoints = (points: number | null | undefined): string => {
  if (!doesExist(points)) return '-'
  const written = points.toFixed(2)
  // Rounding errors can give a tiny negative number instead of 0.
  return written === '-0.00' ? '0.00' : written
}

export const calculateAndFormatPoints = (line: ScoredLine): string =>
  formatPoints(calculatePoints(line))

const MINUTES_IN_GAME = 60

interface ProjectedGame {
  readonly actual: number
  readonly playerQorGame: QorGame | null | undefined
  readonly projected: number
}

/** During the game: the points so far plus the projection for the remaining minutes. */
export const calculateLiveProjectedPlayerPoints = ({
  actual,
  playerQorGame,
  projected,
}: ProjectedGame): number => {
  // The order matters: an unstarted or unknown game keeps the full projection, and a game that is
  // neither upcoming nor active, even one without a status, falls back to the actual points.
  if (!playerQorGame || isPreGame(playerQorGame)) return projected
  if (!isActiveGame(playerQorGame)) return actual
  const minutes = getMinutesRemainingInGame(playerQorGame)
  // With 10 points so far, a projection of 15.5 and 30 minutes left, this gives 10 + 30 × 15.5 /
  // 60 = 17.75. The projection is first rounded to the two decimals that users see.
  const expected = actual + (minutes * Number(formatPoints(projected))) / MINUTES_IN_GAME
  // Rounds down to hundredths, also below zero: -1.234 becomes -1.24.
  return Math.floor(expected * 100) / 100
}

const NO_POINTS: PlayerPoints = { actual: 0, liveProjected: 0, projected: 0 }

export const getPlayerPoints = ({
  playerId,
  playerQorGame,
  playerStatsState,
  scoringConfig,
  season,
  week,
}: Omit<PlayerWeek, 'playerId'> & {
  readonly playerId: string | null | undefined
  readonly playerQorGame: QorGame | null | undefined
  readonly playerStatsState: Pick<
    PlayerStatsState,
    'projectedLiveStats' | 'projectedStats' | 'stats'
  >
}): PlayerPoints => {
  if (!playerId) return NO_POINTS
  const pointsOf = (stats: StatsByWeek | null | undefined) =>
    calculatePlayerPoints({ playerId, scoringConfig, season, stats, week })
  // Both totals are needed before the live one, which is derived from them unless the backend
  // projects it.
  const actual = pointsOf(playerStatsState.stats)
  const projected = pointsOf(playerStatsState.projectedStats)
  const isProjectedByServer = FeatureService.shared.isKeyEnabled(
    FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND,
  )
  // The backend's live stats still go through `pointsOf`, so `FEATURE_PLAYER_POINTS` decides how
  // they are counted. The game clock matters only in the other branch.
  const liveProjected = isProjectedByServer
    ? pointsOf(playerStatsState.projectedLiveStats)
    : calculateLiveProjectedPlayerPoints({ actual, playerQorGame, projected })
  return { actual, liveProjected, projected }
}

/**
 * The check for a bye week comes first, so that a player without one can't match week 0.
 */
export const isBye = ({
  player,
  week,
}: {
  readonly player: Pick<VuzazadPlayer, 'byeWeek'> | null | undefined
  readonly week: number
}): boolean => Boolean(player?.byeWeek) && wholeNumber(player?.byeWeek) === week
