/*
 * Builds the cards of a week's games from three parts of the state: the schedule, the live
 * summaries and the clubs' records. The week's key selects the games, and each game then looks up
 * its summary by game id and its records by club id. A game without a summary still gets a card,
 * with scores of 0 and the look of a game that hasn't begun.
 */
import { leagueSite } from '@/config/environment/hosts'
import { integer, isSet, textOrEmpty } from '@/util/conversions'
import { getWeekString } from './selectors'
import type { GameSummary, QorState, SeasonWeek, WeekGame, WeekGameTeam } from './types'

/**
 * `END_OF_GAME` shares 4 with the fourth quarter, so the period alone can't show that a game is
 * over; the phase does.
 */
const PERIODS: Readonly<Record<string, number>> = {
  Q1: 1,
  Q2: 2,
  Q3: 3,
  Q4: 4,
  END_OF_GAME: 4,
  OVERTIME: 5,
}

/** The quarter's number; 5 in overtime, 1 if unknown. */
export const getGameSummaryPeriod = (quarter: unknown): number => PERIODS[String(quarter)] ?? 1

const getTeamRecord = (teamId: string, teamRecords: QorState['teamRecords'] = []) => {
  const record = teamRecords.find((candidate) => candidate.teamId === teamId)
  const { overallLoss = 0, overallTie = 0, overallWin = 0 } = record ?? {}
  // Ties are added only if there are some: "10-6-1", but "4-13". A club without a record gets
  // "0-0".
  return [overallWin, overallLoss, ...(overallTie > 0 ? [overallTie] : [])].join('-')
}

/** Address of the game's page on the league's website. */
const getGameCenterUrl = ({ awayTeam, homeTeam, week }: WeekGame) => {
  // The week is compared with `undefined`, so week 0 counts as known, while an empty season or
  // season type doesn't.
  const isWeekKnown = week.seasonValue && week.seasonType && week.weekValue !== undefined
  if (!isWeekKnown || !awayTeam.nickName || !homeTeam.nickName) return undefined
  // "Alpha Beta" at "Big Gammas" becomes "alpha-beta-at-big-gammas".
  const clubs = `${awayTeam.nickName}-at-${homeTeam.nickName}`.toLowerCase().replace(/\s/g, '-')
  return `${leagueSite}/games/${clubs}-${getWeekString(week)}`
}

type Scoreboard = Pick<QorState, 'gameDetails' | 'games' | 'teamRecords'>

/** What a game's card shows, such as the live score. */
export const toScheduleGame = (game: WeekGame, { gameDetails, teamRecords }: Scoreboard) => {
  const summary = gameDetails?.find((candidate) => candidate?.gameId === game.id)
  // `||` rather than `??`, so that an empty phase also counts as pregame.
  const phase = summary?.phase || 'PREGAME'

  // Names and ids come from the schedule, scores and possession from the summary. Without a
  // summary, `possession` is undefined rather than false.
  const showSide = (team: WeekGameTeam, live: NonNullable<GameSummary>['homeTeam']) => ({
    teamAbbr: team.abbreviation,
    score: integer(live?.score?.total) ?? 0,
    record: getTeamRecord(team.id, teamRecords),
    possession: summary && isSet(live?.hasPossession),
  })

  // The flags are derived from one phase. Halftime sets `ingame` as well, and a phase not named
  // here leaves all of them false.
  return {
    gameId: game.id,
    gameType: game.gameType ?? '',
    gameDateAndTime: game.networkChannels.includes('TBD') ? '' : (game.gameTime ?? ''),
    gameClock: textOrEmpty(summary?.clock),
    period: getGameSummaryPeriod(summary?.quarter),
    pregame: phase === 'PREGAME',
    ingame: phase === 'INGAME' || phase === 'HALFTIME',
    halftime: phase === 'HALFTIME',
    postgame: phase === 'FINAL' || phase === 'FINAL_OVERTIME',
    qorGameCenterUrl: getGameCenterUrl(game),
    awayTeam: showSide(game.awayTeam, summary?.awayTeam),
    homeTeam: showSide(game.homeTeam, summary?.homeTeam),
  }
}

export type ScheduleGame = ReturnType<typeof toScheduleGame>

/** What the cards of a week's games show. Games whose clubs aren't known yet are left out. */
export const getQorDisplaySchedule = ({
  qorState,
  week,
}: {
  readonly qorState: Scoreboard
  readonly week: SeasonWeek
}): ScheduleGame[] =>
  (qorState.games?.[getWeekString(week)] ?? [])
    .filter(({ awayTeam, homeTeam }) => awayTeam.id && homeTeam.id)
    .map((game) => toScheduleGame(game, qorState))
