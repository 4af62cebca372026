/*
 * Turns the store's state into the one object that the scoreboard draws. createScoreboardView
 * reads the selected id and the needed slices, and viewOf joins the top players by position, the
 * real games and the matchups. The helpers get the id and the slices as arguments and don't read
 * the store themselves. The exported types are inferred from the helpers' results, so a changed
 * field here reaches the props of the components that use them.
 */
import { getAdCategoryId } from '@/components/ads/adCategoryId'
import { rosterSlotPositionIds } from '@/domain/constants'
import {
  getCurrentWeek,
  hasWeekGamesCompleted,
  hasWeekGamesRunning,
  hasWeekPassed,
  isCurrentWeek,
  isPregame,
  isWeekUnderWay,
} from '@/domain/game/selectors'
import { getLeague, getLeagueSettings } from '@/domain/league/selectors'
import { isWeekInPlayoffs } from '@/domain/league/weekSelectors'
import { getBracketTitle } from '@/domain/matchup/bracketTitles'
import { getCardSides } from '@/domain/matchup/cardSides'
import { getMatchups } from '@/domain/matchup/sides'
import type { VuzazadMatchup } from '@/domain/matchup/types'
import { getTopPlayers } from '@/domain/player/selectors'
import { getPlayerPoints } from '@/domain/points/points'
import { getScoringConfig } from '@/domain/points/scoringConfig'
import { getQorDisplaySchedule, type ScheduleGame } from '@/domain/qor/displaySchedule'
import { getQorGameByTeamId } from '@/domain/qor/selectors'
import { isWeekKnown } from '@/domain/roster/knownWeek'
import type { TeamWeekStats } from '@/domain/roster/teamStats'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { keptView } from '@/store/keptView'
import { FIGURES, sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { decimal } from '@/util/conversions'
import { parseDate } from '@/util/dates'
import { valueAt } from '@/util/shapeRecord'
import { doesExist, range } from '@/util/values'
import { realWeekOf, TOP_PLAYER_COUNT } from './scoreboardWeek'

/**
 * Only these slices reach viewOf and its helpers. A helper that needs another slice must have it
 * listed here.
 */
const slicesOf = sliceReader(...FIGURES, 'matchupState', 'teamRosterState')

type Slices = ReturnType<typeof slicesOf>

/**
 * The settings can be missing, so viewOf falls back to an empty list of positions.
 */
const rulesOf = ({ leagueId }: SelectedId, { gameState, leagueState }: Slices) => {
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  const gameConfig = gameState.vuzazadConfig
  return { leagueSettings, scoringConfig: getScoringConfig({ gameConfig, leagueSettings }) }
}

type TopPlayerRow = ReturnType<typeof getTopPlayers>[number]

/** The week's best players of a position, best first, and empty slots if there are too few. */
const topPlayersOf = (position: string, id: SelectedId, slices: Slices) => {
  const { leagueState, playerState, playerStatsState, qorState } = slices
  const { leagueId, season, week } = id
  const { scoringConfig } = rulesOf(id, slices)
  const query = { count: TOP_PLAYER_COUNT, leagueId, season, statsType: 'weekPts', week }

  // Points that came with the player's row win. If they are missing or zero, the points are worked
  // out from the player's stats and the league's scoring rules. There a sum such as 0.1 + 0.2,
  // which is 0.30000000000000004, becomes 0.3.
  const pointsOf = (row: TopPlayerRow) => {
    const counted = decimal(valueAt(row, 'stats', 'week', season, String(week), 'pts'))
    if (counted) return counted
    const { playerId, qorTeamId } = row
    const playerQorGame = getQorGameByTeamId({ qorState, qorTeamId, season, week })
    const ofPlayer = { playerId, playerQorGame, playerStatsState, scoringConfig, season, week }
    // Rounded, since sums of fractions aren't exact.
    return Number(getPlayerPoints(ofPlayer).actual.toFixed(2))
  }
  // Sorted here by the final points, because pointsOf can replace a missing value and so change
  // the order in which the rows arrived.
  const best = getTopPlayers({ leagueId, leagueState, playerState, position, query })
    .map((row) => {
      const { firstName, lastName, name, qorGlobalEntityId, shortName, teamAbbr } = row
      const playerId = row.playerId ?? ''
      return {
        player: { firstName, lastName, name, playerId, qorGlobalEntityId, shortName, teamAbbr },
        points: pointsOf(row),
        teamName: row.teamName,
      }
    })
    .sort((one, other) => other.points - one.points)
  // With three players and a count of 5, ranks 1 to 3 take best[0] to best[2], and ranks 4 and 5
  // hold null. The players list has no such gaps, since it feeds the profile carousel.
  return {
    players: best.map(({ player: { firstName, lastName, playerId } }) => ({
      firstName,
      lastName,
      playerId,
    })),
    position,
    slots: range(1, TOP_PLAYER_COUNT).map((rank) => ({ rank, best: best[rank - 1] ?? null })),
  }
}

export type TopPlayersOfPosition = ReturnType<typeof topPlayersOf>

/**
 * Games without a readable date go last. MAX_VALUE is used in a subtraction: two such games give 0
 * and keep their order, whereas Infinity minus Infinity would be NaN.
 */
const kickoffOf = ({ gameDateAndTime }: ScheduleGame) =>
  parseDate(gameDateAndTime)?.getTime() ?? Number.MAX_VALUE

/** Live games first, then by kickoff. */
const gamesOf = (id: SelectedId, { qorState }: Slices) =>
  getQorDisplaySchedule({ qorState, week: realWeekOf(id) }).sort(
    (one, other) => Number(other.ingame) - Number(one.ingame) || kickoffOf(one) - kickoffOf(other),
  )

/**
 * Joins both sides of a matchup with its title. Only playoff weeks get a bracket title.
 */
const entryOf = (matchup: VuzazadMatchup, id: SelectedId, slices: Slices) => {
  const { gameState, leagueState } = slices
  const { leagueId, week } = id
  return {
    ...getCardSides({ ...slices, id, matchup }),
    headerTitle: isWeekInPlayoffs({ leagueId, leagueState, week })
      ? getBracketTitle({ gameState, leagueId, leagueState, matchup })
      : '',
    matchupId: matchup.matchupId,
  }
}

interface BothStats {
  readonly awayTeamStats: Pick<TeamWeekStats, 'matchupPoints'>
  readonly homeTeamStats: Pick<TeamWeekStats, 'matchupPoints'>
}

/**
 * Serves both to find the week's maximum and to locate it, so the strict comparison in
 * placeOfTopScore matches exactly.
 */
const higherScore = ({ awayTeamStats, homeTeamStats }: BothStats) =>
  Math.max(awayTeamStats.matchupPoints.actual, homeTeamStats.matchupPoints.actual)

/** Index of the first matchup with the week's highest score; -1 before any points. */
const placeOfTopScore = (entries: readonly BothStats[]) => {
  // If the matchups' higher scores are 88, 120.5 and 120.5, best is 120.5 and the result is 1, so
  // the later tie isn't marked. An empty list gives 0 and thus -1.
  const best = Math.max(0, ...entries.map(higherScore))
  return best > 0 ? entries.findIndex((entry) => higherScore(entry) === best) : -1
}

const matchupsOf = (id: SelectedId, slices: Slices) => {
  const { gameState } = slices
  const entries = getMatchups({ ...slices, ...id }).map((matchup) => entryOf(matchup, id, slices))
  // hasWeekGamesCompleted isn't told a week, so it counts only if the shown week is the current
  // one. Otherwise a future week could pass as over.
  const isWeekOver =
    hasWeekPassed({ gameState, week: id.week }) ||
    (isCurrentWeek({ gameState, week: id.week }) && hasWeekGamesCompleted({ gameState }))
  // No place equals -1, so no matchup is marked until the week is over.
  const top = isWeekOver ? placeOfTopScore(entries) : -1
  return entries.map((entry, place) => ({ ...entry, topScoringTeam: place === top }))
}

export type ScoreboardMatchupEntry = ReturnType<typeof matchupsOf>[number]

const viewOf = (id: SelectedId, slices: Slices) => {
  const { gameState, leagueState } = slices
  const { leagueId, week } = id
  const inWeek = { gameState, week }
  // Ids without an entry in the table are dropped. The order matters, as TopPlayers falls back to
  // the first group.
  const positions = (rulesOf(id, slices).leagueSettings?.positionIds ?? [])
    .map((positionId) => rosterSlotPositionIds[positionId])
    .filter(doesExist)
  const categoryId = getAdCategoryId(id)
  const matchups = matchupsOf(id, slices)
  // These ids serve the isKnown check below. A week without matchups has no teams to check and
  // counts as unknown.
  const teamIds = matchups.flatMap(({ awayTeam, homeTeam }) => [awayTeam.teamId, homeTeam.teamId])
  return {
    adConfig: { categoryId, iuSection: 'video/scoreboard', title: 'landing' },
    areGamesRunning: hasWeekGamesRunning(inWeek),
    currentWeek: getCurrentWeek(gameState),
    games: gamesOf(id, slices),
    id,
    isKnown: matchups.length > 0 && isWeekKnown({ ...slices, id, teamIds }),
    isPregame: isPregame(inWeek),
    isUnderWay: isWeekUnderWay(inWeek),
    leagueName: getLeague({ leagueId, leagueState })?.name ?? '',
    matchups,
    pageView: { ...trackingValues.view.gameCenterScoreboard, pageDetail: `week ${week}` },
    topPlayers: positions.map((position) => topPlayersOf(position, id, slices)),
  }
}

export type ScoreboardView = ReturnType<typeof viewOf>

/** Shapes the scoreboard of the selected league and week. Unchanged parts stay the same objects. */
export const createScoreboardView = () => {
  // Made once per created view, so that two users of the view don't overwrite each other's last
  // result.
  const update = keptView(viewOf)
  return (state: RootState) =>
    update(getSelectedId({ ...state, useSelectedWeek: true }), slicesOf(state))
}
