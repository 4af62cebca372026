/*
 * Serves the schedule, single games and live summaries. `gamesAsked` picks the games that fit the
 * request, and the other football replies use it too. A picked game then becomes a schedule entry
 * through `gameRecord` or a live summary through `summaryRecord`. The summary and the timeline's
 * `progressRecord` share `momentRecord`, so both describe the clock and the ball in the same way.
 */
import { ballPlace, clubsIn } from '../../season/games'
import type { Side } from '../../season/plays'
import type { Game, GameState } from '../../season/types'
import { found } from '../found'
import {
  type Conditions,
  clubSummary,
  type FootballCall,
  type FootballReplies,
  matching,
  pageOf,
  REGULAR,
  THIS_SEASON,
} from './call'
import { pointsIn } from './plays'

/**
 * Used both in the record and in the condition, so that asking for a game's own category finds it.
 */
const CATEGORY = 'OTHER'

/**
 * Requested values are text, so numbers and times are converted before they are compared.
 */
const CONDITIONS: Conditions<Game> = {
  ...THIS_SEASON,
  week: ({ week }, asked) => week === Number(asked),
  gameId: ({ id }, asked) => id === asked,
  // A game's `externalIds` repeat its own id.
  id: ({ id }, asked) => id === asked,
  // Fits if the club plays at home or away.
  teamId: (game, asked, { season }) => clubsIn(game).some((code) => season.club(code).id === asked),
  // Doesn't depend on the game: a request for another category finds none.
  category: (_, asked) => asked === CATEGORY,
  // Both ends of the range are included. A time that can't be parsed becomes NaN, and comparing
  // with that is false, so no game fits.
  from: ({ kickoff }, asked) => kickoff >= Date.parse(asked),
  until: ({ kickoff }, asked) => kickoff <= Date.parse(asked),
}

export const gamesAsked = (call: FootballCall) => matching(call, call.season.games, CONDITIONS)

const gameRecord = (call: FootballCall, game: Game) => {
  const home = call.season.club(game.homeAbbreviation)
  // The time is in UTC, and so is the `date` cut from it. A kickoff at 20:20 in New York in
  // October is 00:20 UTC, on the next day's date.
  const time = new Date(game.kickoff).toISOString()
  // The venue has no id of its own; it borrows the home club's.
  return {
    id: game.id,
    homeTeam: clubSummary(call, home),
    awayTeam: clubSummary(call, call.season.club(game.awayAbbreviation)),
    category: CATEGORY,
    date: time.slice(0, 10),
    time,
    broadcastInfo: {
      homeNetworkChannels: [game.network],
      awayNetworkChannels: [game.network],
      internationalWatchOptions: [],
      territory: 'NATIONAL',
    },
    neutralSite: false,
    venue: { id: home.id, name: home.stadium },
    season: Number(call.season.year),
    seasonType: REGULAR,
    status: 'SCHEDULED',
    week: game.week,
    weekType: REGULAR,
    externalIds: [{ source: 'gamedetail', id: game.id }],
    ticketUrl: null,
    ticketVendors: [],
  }
}

const games = (call: FootballCall) => pageOf(call, 'games', gamesAsked(call), gameRecord)

const game = (call: FootballCall) => gameRecord(call, found(gamesAsked(call)))

/**
 * Indexed by the quarter's number, so the order matters: 0 is 'UNSPECIFIED' and 5 is 'OVERTIME'.
 */
const QUARTERS = ['UNSPECIFIED', 'Q1', 'Q2', 'Q3', 'Q4', 'OVERTIME'] as const

/**
 * A final game went to overtime if its quarter is past 4.
 */
const phaseOf = ({ phase, quarter }: GameState) =>
  phase === 'FINAL' && quarter > 4 ? 'FINAL_OVERTIME' : phase

/**
 * The phase goes before the number: a finished game or halftime isn't told as a quarter.
 */
const quarterOf = ({ phase, quarter }: GameState) => {
  if (phase === 'FINAL') return 'END_OF_GAME'
  return phase === 'HALFTIME' ? 'HALFTIME' : QUARTERS[quarter]
}

/**
 * The limit itself counts, so a ball exactly 20 yards from the goal qualifies.
 */
const BRIVIO_YARDS = 20

/** The part that summaries and timelines share: the clock, the down and the ball's place. */
const momentRecord = (game: Game, state: GameState) => ({
  clock: state.clock,
  distance: state.situation?.yardsToGo ?? null,
  down: state.situation?.down ?? null,
  isBrivio: state.situation !== null && state.situation.yardsToGoal <= BRIVIO_YARDS,
  phase: phaseOf(state),
  quarter: quarterOf(state),
  startTime: new Date(game.kickoff).toISOString(),
  yardLine: ballPlace(game, state),
})

export const progressRecord = ({ season }: FootballCall, game: Game) => {
  const state = season.gameState(game)
  // Relies on `clubsIn` giving the home club first. In another order the two ids would be swapped,
  // and the possession with them.
  const [homeTeamId, awayTeamId] = clubsIn(game).map((code) => season.club(code).id)
  const holders = { home: homeTeamId, away: awayTeamId }
  // Null while neither side has the ball.
  const teamInPossession = state.possession ? holders[state.possession] : null
  return { awayTeamId, homeTeamId, teamInPossession, ...momentRecord(game, state) }
}

/**
 * The keys become fields of the score, and the values are the names that `pointsIn` compares with.
 */
const PERIODS = { q1: 'Q1', q2: 'Q2', q3: 'Q3', q4: 'Q4', ot: 'OVERTIME' } as const

const summaryRecord = ({ season }: FootballCall, game: Game) => {
  const state = season.gameState(game)
  const plays = season.playsSoFar(game)
  // The periods are added up from the plays, while the total comes from the game's state. Periods
  // without points are 0: with 7 in the first quarter and 3 in the third, `q2`, `q4` and `ot` are
  // still there.
  const side = (code: string, name: Side, total: number) => {
    const byPeriod = Object.entries(PERIODS).map(([period, quarter]) => [
      period,
      pointsIn(plays, name, quarter),
    ])
    return {
      teamId: season.club(code).id,
      hasPossession: state.possession === name,
      score: { ...Object.fromEntries(byPeriod), total },
      // Nobody takes a timeout in the invented games.
      timeouts: { remaining: 3, used: 0 },
    }
  }
  // The check for null has to come first, because there is no situation to read when no down is
  // being played.
  return {
    gameId: game.id,
    offset: plays.length,
    isGoalToGo:
      state.situation !== null && state.situation.yardsToGo >= state.situation.yardsToGoal,
    ...momentRecord(game, state),
    homeTeam: side(game.homeAbbreviation, 'home', state.homeScore),
    awayTeam: side(game.awayAbbreviation, 'away', state.awayScore),
  }
}

const summaries = (call: FootballCall) => pageOf(call, 'data', gamesAsked(call), summaryRecord)

/**
 * One handler can serve several paths because names such as `{gameId}`, `{week}` and `{teamId}`
 * are also keys of `CONDITIONS`.
 */
export const GAMES: FootballReplies = {
  '/games/externalId/{source}/{id}': game,
  '/games/{gameId}': game,
  '/games/season/{season}': games,
  '/games/season/{season}/category/{category}': games,
  '/games/season/{season}/seasonType/{seasonType}': games,
  '/games/season/{season}/seasonType/{seasonType}/week/{week}': games,
  '/games/season/{season}/team/{teamId}': games,
  '/games/timerange': games,
  '/stats/live/game-summaries': summaries,
  '/stats/live/game-summaries/{gameId}': (call) => summaryRecord(call, found(gamesAsked(call))),
}
