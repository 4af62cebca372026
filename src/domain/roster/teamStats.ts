/*
 * Computes a team's points for a week, the minutes its starters have left, and whether its week
 * and matchup are over. The roster of the week yields the starters, and these lead to their games
 * and points. For a playoff matchup of two weeks, the same helpers run for the other week, whose
 * points are added only once it is over. Everything is derived from the passed state, and nothing
 * in it is changed.
 */
import type { GameState } from '@/domain/game/gameSlice'
import {
  getCurrentWeek,
  hasWeekGamesCompleted,
  hasWeekGamesStarted,
  isCurrentWeek,
  isPregame,
} from '@/domain/game/selectors'
import { isRosterLockFirstGame } from '@/domain/league/leagueRules'
import type { LeagueSettings } from '@/domain/league/types'
import { getPlayoffsOtherWeek, getPlayoffsSegmentWeek } from '@/domain/league/weeks'
import { getPlayer } from '@/domain/player/selectors'
import type { PlayerState, VuzazadPlayer } from '@/domain/player/types'
import type { PlayerStatsState } from '@/domain/playerStats/types'
import { getPlayerPoints } from '@/domain/points/points'
import type { PlayerPoints, ScoringConfig } from '@/domain/points/types'
import { getMinutesRemainingInGame, isGameOver } from '@/domain/qor/gameClock'
import { getQorGameByTeamId, isEveryGameStarted } from '@/domain/qor/selectors'
import type { QorState } from '@/domain/qor/types'
import type { TeamRosterState } from '@/domain/teamRoster/types'
import { doesExist } from '@/util/values'
import { hasEmptySlots } from './rosterPlayers'
import type { TeamRoster } from './types'
import { getTeamRoster, type TeamWeek } from './weekRosters'

const MINUTES_IN_GAME = 60

interface Scoring {
  readonly playerStatsState: PlayerStatsState
  readonly qorState: QorState
  readonly scoringConfig: ScoringConfig | null | undefined
}

interface SeasonAndWeek {
  readonly season: string
  readonly week: number
}

/**
 * Sums the points of the given players, so the caller decides who counts. Without players, all
 * three sums are 0.
 */
export const getTeamPoints = ({
  id: { season, week },
  playerStatsState,
  qorState,
  scoringConfig,
  starters,
}: Scoring & {
  readonly id: SeasonAndWeek
  readonly starters: readonly VuzazadPlayer[]
}): PlayerPoints => {
  const sum = { actual: 0, liveProjected: 0, projected: 0 }
  for (const { playerId, qorTeamId } of starters) {
    const playerQorGame = getQorGameByTeamId({ qorState, qorTeamId, season, week })
    const points = getPlayerPoints({
      playerId,
      playerQorGame,
      playerStatsState,
      scoringConfig,
      season,
      week,
    })
    sum.actual += points.actual
    sum.liveProjected += points.liveProjected
    sum.projected += points.projected
  }
  return sum
}

/**
 * Starters without a player record drop out here, so they bring neither points nor a game.
 */
const getStarters = (teamRoster: TeamRoster, playerState: Pick<PlayerState, 'players'>) =>
  teamRoster.starters
    .map(({ slot }) => getPlayer({ playerId: slot.playerId, playerState }))
    .filter(doesExist)

interface TeamInStore extends Scoring {
  readonly gameState: GameState
  readonly id: SeasonAndWeek & TeamWeek
  readonly leagueSettings: LeagueSettings | null | undefined
  readonly playerState: Pick<PlayerState, 'players'>
  readonly teamRosterState: Pick<TeamRosterState, 'teamRosters'>
}

/** A team's points in a week, and how much is left to play. */
export const getTeamStats = ({
  gameState,
  id,
  leagueSettings,
  playerState,
  playerStatsState,
  qorState,
  scoringConfig,
  teamRosterState,
}: TeamInStore) => {
  const { season, week } = id
  // Takes the week as an argument because the other week of a matchup needs its roster too.
  const rosterOf = (ofWeek: number) =>
    getTeamRoster({
      gameConfig: gameState.vuzazadConfig,
      id: { ...id, week: ofWeek },
      leagueSettings,
      teamRosterState,
    })
  const pointsOf = (ofWeek: number, teamRoster: TeamRoster) =>
    getTeamPoints({
      playerStatsState,
      qorState,
      scoringConfig,
      id: { season, week: ofWeek },
      starters: getStarters(teamRoster, playerState),
    })

  // Starters without a game are left out. Two starters in the same game each keep it, so minutes
  // are counted per starter.
  const gamesOf = (ofWeek: number, teamRoster: TeamRoster) =>
    getStarters(teamRoster, playerState)
      .map(({ qorTeamId }) => getQorGameByTeamId({ qorState, qorTeamId, season, week: ofWeek }))
      .filter((game) => game?.qorGameId)

  // With 0 for an unknown week, later weeks count as future ones and none of them is over.
  const currentWeek = getCurrentWeek(gameState) ?? 0
  const isOver = (ofWeek: number, teamRoster: TeamRoster, games: ReturnType<typeof gamesOf>) => {
    // Past weeks are over and future ones aren't, whatever their games say.
    if (ofWeek !== currentWeek) return ofWeek < currentWeek
    // If the league locks rosters with the first game, the start of the week is enough to close an
    // empty slot. Otherwise all of the week's games must have started.
    const haveAllGamesStarted =
      leagueSettings && isRosterLockFirstGame({ leagueSettings })
        ? hasWeekGamesStarted({ gameState })
        : isEveryGameStarted({ qorState, season, week: ofWeek })
    // An empty slot can still be filled with a player whose game hasn't started.
    const isSet = haveAllGamesStarted || !hasEmptySlots(teamRoster.starters)
    // `every` is true for an empty list, so a team without games is done as soon as its slots are
    // set.
    return isSet && games.every(isGameOver)
  }

  const teamRoster = rosterOf(week)
  const games = gamesOf(week, teamRoster)
  const isWeekOver = isOver(week, teamRoster, games)
  const points = pointsOf(week, teamRoster)
  const pregame = isPregame({ gameState, week })

  // This is kept apart from `otherWeek`, which is null while the other week is in the future. The
  // matchup must not count as over then.
  const takesTwoWeeks = Boolean(getPlayoffsSegmentWeek({ leagueSettings, week }))
  const otherWeek = getPlayoffsOtherWeek({ currentWeek, leagueSettings, week }) ?? null
  const otherWeekPoints = otherWeek && pointsOf(otherWeek, rosterOf(otherWeek))
  // A roster that hasn't loaded would add 0 points as if they were final, so it has to be there.
  // If the other week isn't in the past, the completed games of the current week decide.
  const isOtherWeekOver = Boolean(
    otherWeek &&
      teamRosterState.teamRosters?.[id.leagueId]?.[id.teamId]?.[otherWeek] &&
      (otherWeek < currentWeek || hasWeekGamesCompleted({ gameState })),
  )
  // A matchup of one week ends with its week.
  const isMatchupOver = isWeekOver && (!takesTwoWeeks || isOtherWeekOver)

  // A copy, so that the additions below don't change `points`. Before kickoff only `actual` is set
  // to 0, and the projections stay.
  const matchupPoints = { ...points, actual: pregame ? 0 : points.actual }
  if (otherWeekPoints && isOtherWeekOver) {
    const { actual, projected } = otherWeekPoints
    matchupPoints.actual += actual
    // A finished week has nothing left to project, so its real points go into the live projection.
    matchupPoints.liveProjected += actual
    // During the second week, the first one counts with its points instead of its projection.
    matchupPoints.projected += isMatchupOver ? projected : actual
  }
  // `otherWeekPoints` is filled even while that week is still open, unlike its share in
  // `matchupPoints`. `minutesTotal` counts slots rather than players, and is 0 without a scoring
  // config.
  return {
    activeGames: isCurrentWeek({ gameState, week }) && hasWeekGamesStarted({ gameState }),
    isMatchupOver,
    isWeekOver,
    /** Points in the matchup. The other week of a two-week matchup is added once it is over. */
    matchupPoints,
    minutesRemaining: games.reduce((sum, game) => sum + getMinutesRemainingInGame(game), 0),
    minutesTotal: MINUTES_IN_GAME * (scoringConfig?.starterSlots.length ?? 0),
    otherWeek,
    otherWeekPoints: otherWeekPoints || null,
    points,
    pregame,
    week,
  }
}

export type TeamWeekStats = ReturnType<typeof getTeamStats>
