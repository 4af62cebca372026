/*
 * Puts a season together from its calendar, clubs, fixtures and players, and answers questions
 * about it for the current time. `createSeason` prepares the calendar and players, and
 * `openSeason` connects them with the games. No timer moves the season on: states and statistics
 * are worked out from `clock` when asked for, while game books, projections and weeks are
 * remembered. Players ruled out late are kept in `lateOuts`, which affects injuries, squads,
 * projections and who is active.
 */
import { groupBy, range } from '@/util/values'
import { type Calendar, createCalendar, LAST_WEEK } from './calendar'
import { CLUBS } from './clubs'
import { find, remember, rememberLast, whileUsed } from './collections'
import { openGameBook } from './gameBook'
import { clubsIn, shareLeft } from './games'
import { createLateOuts } from './lateOuts'
import { createPlayers } from './players'
import { projectClub, projectLive } from './projections'
import { uuidOf } from './random'
import { createSchedule } from './schedule'
import { isPlaying, pickSquad } from './squads'
import { NO_LINES, type PlayerLines } from './statistics'
import type {
  Club,
  ClubRecord,
  Game,
  Player,
  Season,
  SeasonStart,
  SeasonWeek,
  StatLine,
} from './types'

interface SeasonOptions {
  readonly seed?: number
  readonly clock?: () => number
  /** The moment of the season at which the server starts; default: a Sunday evening. */
  readonly start?: SeasonStart
  /** When the season is or was at `start`, in ms; default: now. */
  readonly startedAt?: number
}

/**
 * Unlike the options, this has nothing left to default. `openSeason` takes it so that the season
 * before can reuse the same players with another calendar and clock.
 */
interface SeasonOutline {
  readonly seed: number
  readonly clock: () => number
  readonly calendar: Calendar
  /** All players, with the injuries known at the start. Clubs can rule out others later. */
  readonly signed: readonly Player[]
}

const openSeason = ({ calendar, clock, seed, signed }: SeasonOutline): Season => {
  const clubs: Club[] = CLUBS.map((identity, index) => ({
    ...identity,
    id: uuidOf(`club ${identity.abbreviation}`),
    qorTeamId: String(index + 1),
  }))
  // Ids depend on the order of the schedule. The first game of a season in 2026 gets '2026001',
  // which leaves room for 999 games a year.
  const games: Game[] = createSchedule(CLUBS, seed).map((fixture, index) => ({
    id: uuidOf(`game ${seed} ${index}`),
    qorGameId: String(calendar.year * 1000 + index + 1),
    week: fixture.week,
    homeAbbreviation: fixture.home,
    awayAbbreviation: fixture.away,
    kickoff: calendar.at(fixture),
    network: fixture.network,
  }))

  // Set only while `asOf` runs. It changes what is known about injuries, not how far the games
  // are, which goes by `clock`.
  let moment: number | undefined
  const knownAt = () => moment ?? clock()
  // Looks only at the club's game in the week of `knownAt`, so a player ruled out last week isn't
  // out in this one. Without a game the result is undefined. It uses `lateOuts`, which is assigned
  // further down, so no injury may be read before that.
  const ruledOutAt = ({ clubAbbreviation, id }: Player) => {
    const game = gameOfClub(clubAbbreviation, calendar.weekAt(knownAt()))
    return game && lateOuts.toldAt(game, id, knownAt())
  }
  const players = signed.map(
    (player): Player => ({
      ...player,
      // A getter, so that the same player object shows news as it comes. Spreading a player copies
      // the status of that moment and loses this.
      get injury() {
        return ruledOutAt(player) === undefined ? player.injury : 'O'
      },
    }),
  )

  const playerById = new Map(players.map((player) => [player.id, player]))
  const clubByCode = new Map(clubs.map((club) => [club.abbreviation, club]))
  const weekGames = groupBy(games, ({ week }) => week)
  const squadLists = groupBy(players, ({ clubAbbreviation }) => clubAbbreviation)
  const playersOf = (code: string): Player[] => find(squadLists, code, 'club')

  const gamesOfWeek = (week: number) => weekGames.get(week) ?? []
  // Both clubs lead to the same game object. A club with a bye has no entry, which is how byes are
  // recognised below.
  const gamesByClub = remember(
    (week: number) =>
      new Map(
        gamesOfWeek(week).flatMap((game): [string, Game][] => [
          [game.homeAbbreviation, game],
          [game.awayAbbreviation, game],
        ]),
      ),
  )
  const gameOfClub = (code: string, week: number) => gamesByClub(week).get(code)

  // `calmUntil` is read once, when the season is opened, and doesn't move with the clock.
  const lateOuts = createLateOuts({
    ...{ clock, playersOf, seed },
    calmUntil: calendar.weekAt(clock()),
    weekStartsAt: calendar.weekStartsAt,
  })
  // Without outs this is the club's own list and not a copy, so callers mustn't change it.
  const withoutOuts = (code: string, out: ReadonlySet<string>) =>
    out.size === 0 ? playersOf(code) : playersOf(code).filter(({ id }) => !out.has(id))
  // Goes by who is out at kickoff, not by `knownAt`, so neither later news nor `asOf` changes who
  // takes part in a game.
  const squadIn = (code: string, game: Game) =>
    pickSquad(withoutOuts(code, lateOuts.outOf(game, game.kickoff)), game.week)
  // One book per game, so that its score, plays and statistics come from the same computed game.
  const bookOf = remember((game: Game) =>
    openGameBook(game, {
      seed,
      clock,
      // A function, because the squads depend on who is out at kickoff, which may not be settled
      // when the book is opened.
      squads: () => ({
        home: squadIn(game.homeAbbreviation, game),
        away: squadIn(game.awayAbbreviation, game),
      }),
    }),
  )
  const gameState = (game: Game) => bookOf(game).state()
  const isOver = (game: Game) => gameState(game).phase === 'FINAL'

  const gameOfPlayer = (playerId: string, week: number) => {
    const code = playerById.get(playerId)?.clubAbbreviation
    return code ? gameOfClub(code, week) : undefined
  }
  // A bye, an unknown player and a player without a line in the game all give NO_LINES.
  const linesOfPlayer = (playerId: string, week: number): PlayerLines => {
    const game = gameOfPlayer(playerId, week)
    return (game && bookOf(game).lines().get(playerId)) ?? NO_LINES
  }

  // Remembered per game, then for the latest set of outs, then per player. When the set changes,
  // both clubs are projected anew, because teammates take over the work of a missing player.
  const projections = remember((game: Game) =>
    rememberLast((out: ReadonlySet<string>) => {
      const [home = [], away = []] = clubsIn(game).map((code) => withoutOuts(code, out))
      const defence = (list: readonly Player[]) =>
        list.find(({ position }) => position === 'DEF')?.rating ?? 0.5
      const ofHome = projectClub(home, defence(away), game.week)
      const ofAway = projectClub(away, defence(home), game.week)
      // Each club's function gives undefined for players it has no share for, so both can be tried
      // without knowing the player's club.
      return remember((player: Player) => ofHome(player) ?? ofAway(player) ?? NO_LINES.stats)
    }),
  )

  const projectedStats = (playerId: string, number: number): StatLine => {
    const player = playerById.get(playerId)
    const game = player && gameOfClub(player.clubAbbreviation, number)
    // Uses the outs known at `knownAt`, so within `asOf` this is the projection as it stood then.
    return game ? projections(game)(lateOuts.outOf(game, knownAt()))(player) : NO_LINES.stats
  }

  // Two checks are needed: `isPlaying` judges the player for the given week, and `lateOuts` adds
  // those ruled out for this game.
  const isActive = (playerId: string, number: number) => {
    const player = playerById.get(playerId)
    const game = gameOfPlayer(playerId, number)
    if (!player || !game || !isPlaying(player, number)) return false
    return !lateOuts.outOf(game, knownAt()).has(playerId)
  }

  const currentWeek = () => calendar.weekAt(clock())
  // The object is remembered, but its getters read the clock each time, so a week fetched early
  // still turns live and completed.
  const week = remember((number: number): SeasonWeek => {
    const weekly = gamesOfWeek(number)
    // Without games this is Infinity, so such a week never counts as started, although `every`
    // makes it completed.
    const firstKickoff = Math.min(...weekly.map(({ kickoff }) => kickoff))
    return {
      week: number,
      startsAt: calendar.weekStartsAt(number),
      firstKickoff,
      byeClubs: [...clubByCode.keys()].filter((code) => !gameOfClub(code, number)),
      get hasStarted() {
        return clock() >= firstKickoff
      },
      get isCompleted() {
        return weekly.every(isOver)
      },
      get isLive() {
        // One game under way is enough; between two kickoffs, with all started games over, the
        // week isn't live.
        return weekly.some((game) => clock() >= game.kickoff && !isOver(game))
      },
    }
  })

  // Counts finished games only. If the home club wins 24 to 20, the margin is 4 for it and -4 for
  // the visitors.
  const clubRecord = (code: string): ClubRecord => {
    const margins = range(1, currentWeek()).flatMap((number) => {
      const game = gameOfClub(code, number)
      const state = game && gameState(game)
      if (state?.phase !== 'FINAL') return []
      const margin = state.homeScore - state.awayScore
      // A tie gives the visitors -0, which still equals 0 below.
      return [game?.homeAbbreviation === code ? margin : -margin]
    })
    return {
      wins: margins.filter((margin) => margin > 0).length,
      losses: margins.filter((margin) => margin < 0).length,
      ties: margins.filter((margin) => margin === 0).length,
    }
  }

  /** Last season's players are all healthy. */
  const openSeasonBefore = () => {
    const before = calendar.yearBefore()
    // The start of the week after the last one, so that all of that season's games are over.
    const end = before.weekStartsAt(LAST_WEEK + 1)
    return openSeason({
      calendar: before,
      // The clock stands still, so that season doesn't change any more.
      clock: () => end,
      signed: signed.map((player) => ({ ...player, injury: '', outSinceWeek: null })),
      seed: seed - 1,
    })
  }
  return {
    year: String(calendar.year),
    previousYear: String(calendar.year - 1),
    before: whileUsed(openSeasonBefore),
    now: clock,
    clubs,
    players,
    games,
    currentWeek,
    weekAt: calendar.weekAt,
    week,
    club: (code) => find(clubByCode, code, 'club'),
    clubRecord,
    byeWeek: remember(
      (code: string) => range(1, LAST_WEEK).find((number) => !gameOfClub(code, number)) ?? 0,
    ),
    player: (playerId) => playerById.get(playerId),
    isActive,
    ruledOutAt,
    // Returns false and changes nothing if the player is unknown, has a bye this week or is
    // already out.
    ruleOut: (playerId) => {
      const player = playerById.get(playerId)
      const game = gameOfPlayer(playerId, currentWeek())
      if (!player || !game || !isActive(playerId, game.week)) return false
      return lateOuts.ruleOut(game, player)
    },
    // `happen` has to do its work before it returns: anything it leaves for later sees the present
    // again. Calls can't be nested, since the inner one clears `moment` for the outer one too.
    asOf: (then, happen) => {
      moment = then
      try {
        happen()
      } finally {
        // In `finally`, so that an error in `happen` doesn't leave the season stuck in the past.
        moment = undefined
      }
    },
    gamesOfWeek,
    gameOfClub,
    gameState,
    playsSoFar: (game) => bookOf(game).plays(),
    momentOf: (game, second) => bookOf(game).momentOf(second),
    onTheField: (game) => bookOf(game).onTheField(),
    stats: (playerId, number) => linesOfPlayer(playerId, number).stats,
    weekStats: (number, since) =>
      new Map(
        gamesOfWeek(number).flatMap((game) =>
          [...bookOf(game).lines(since)].map(([playerId, { stats }]) => [playerId, stats] as const),
        ),
      ),
    projectedStats,
    // Actual and projected figures are mixed by the share of the game that is left. A week without
    // a game gives an empty line.
    liveProjectedStats: (playerId, number) => {
      const game = gameOfPlayer(playerId, number)
      if (!game) return {}
      const left = shareLeft(gameState(game))
      return projectLive(
        linesOfPlayer(playerId, number).stats,
        projectedStats(playerId, number),
        left,
      )
    },
    advancedStats: (playerId, number) => linesOfPlayer(playerId, number).advanced,
  }
}

/**
 * The defaults are filled in from left to right, so `startedAt` can call the `clock` given before
 * it.
 */
export const createSeason = ({
  seed = 1,
  clock = Date.now,
  start,
  startedAt = clock(),
}: SeasonOptions = {}): Season => {
  const calendar = createCalendar(startedAt, start)
  // The injury report belongs to the week of the start, so `outSinceWeek` counts back from there.
  const signed = createPlayers(CLUBS, { seed, week: calendar.weekAt(startedAt) })
  return openSeason({ calendar, clock, seed, signed })
}
