/*
 * Reads single figures, such as points, ranks and roster percentages, out of a player's
 * statistics. The getters first narrow the statistics to one line with `ofSeason` or `ofWeek`,
 * then take one member of it with `figureOf`. Only `getProjectedPoints` looks in two places, the
 * player's own data and the statistics slice, and can start from a person id.
 */
import { getHeldLine } from '@/domain/playerStats/heldLines'
import type { PlayerStatsState } from '@/domain/playerStats/types'
import { figureOf } from '@/domain/stats/figureOf'
import { decimal } from '@/util/conversions'
import { doesExist } from '@/util/values'
import { getPlayer, getVuzazadPlayerId } from './selectors'
import type { PeriodStatistics, PlayerState, VuzazadPlayer } from './types'

type Season = string | null | undefined
type Week = number | null | undefined

interface PlayerSeason {
  readonly player: VuzazadPlayer | null | undefined
  readonly season: Season
}

interface PlayerWeek extends PlayerSeason {
  readonly week: Week
}

/**
 * A null or empty season gives undefined before any lookup, as does a player without statistics.
 */
const ofSeason = (statistics: PeriodStatistics | undefined, season: Season) =>
  season ? statistics?.season?.[season] : undefined

/**
 * Week 0 counts as no week because it is falsy. Season "2024" with week 7 reads `week['2024'][7]`.
 */
const ofWeek = (statistics: PeriodStatistics | undefined, season: Season, week: Week) =>
  season && week ? statistics?.week?.[season]?.[week] : undefined

export const getSeasonPoints = ({ player, season }: PlayerSeason) =>
  figureOf(ofSeason(player?.stats, season), 'pts')

export const getSeasonAveragePoints = ({ player, season }: PlayerSeason) =>
  figureOf(ofSeason(player?.stats, season), 'averagePts')

export const getSeasonRank = ({ player, season }: PlayerSeason) =>
  figureOf(ofSeason(player?.ranks, season), 'rank')

export const getProjectedRank = ({ player, season }: PlayerSeason) =>
  figureOf(ofSeason(player?.ranks, season), 'projectedRank')

/** Figures from all leagues, such as the player's average draft position. */
export const getSeasonResearchStats = ({ player, season }: PlayerSeason) =>
  ofSeason(player?.researchStats, season)

export const getAverageDraftPosition = (playerSeason: PlayerSeason) =>
  figureOf(getSeasonResearchStats(playerSeason), 'averageDraftPosition')

export const getWeeklyResearchStats = ({ player, season, week }: PlayerWeek) =>
  ofWeek(player?.researchStats, season, week)

export const getOwnPercentage = (playerWeek: PlayerWeek) =>
  figureOf(getWeeklyResearchStats(playerWeek), 'percentRostered')

export const getStartPercentage = (playerWeek: PlayerWeek) =>
  figureOf(getWeeklyResearchStats(playerWeek), 'percentStarted')

interface Projection {
  readonly playerId?: string | null | undefined
  /** Finds the player when `playerId` isn't known. */
  readonly qorGlobalEntityId?: string | null | undefined
  readonly playerState: Pick<PlayerState, 'globalEntityIds' | 'players'>
  readonly playerStatsState: Pick<PlayerStatsState, 'projectedStats'>
  readonly season: Season
  readonly week?: Week
}

/** Projected points of the week or, without `week`, the season. `playerState` has priority. */
export const getProjectedPoints = ({
  playerState,
  playerStatsState,
  qorGlobalEntityId,
  season,
  week,
  ...known
}: Projection): number | undefined => {
  // An empty `playerId` also falls back to the lookup by person id.
  const playerId = known.playerId || getVuzazadPlayerId({ playerState, qorGlobalEntityId })
  if (!playerId || !season) return undefined
  const own = getPlayer({ playerId, playerState })?.projectedStats
  const held = getHeldLine(playerStatsState.projectedStats, { playerId, season, week })
  // The order sets the priority, as the search below takes the first figure that exists.
  const lines = [week ? ofWeek(own, season, week) : ofSeason(own, season), held]
  // Converting before searching lets a line without points fall through: own points of 0 beat held
  // points of "12.5", but an own line `{}` gives 12.5.
  return lines.map((line) => decimal(line?.pts)).find(doesExist)
}
