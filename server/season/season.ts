import { range } from '@/util/values'
import { createCalendar, LAST_WEEK } from './calendar'
import { CLUBS } from './clubs'
import { find, groupBy, remember } from './collections'
import { lastSecond, playedSeconds, playsSoFar, stateOf } from './games'
import { createPlayers } from './players'
import { other, type Play, playGame, type Side } from './plays'
import { projectClub } from './projections'
import { createRandom, uuidOf } from './random'
import { createSchedule } from './schedule'
import { onTheField, pickSquad, type Squad } from './squads'
import { countPlays, NO_LINES, type PlayerLines } from './statistics'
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
  /** Where in the season the present is; a Sunday evening by default. */
  readonly start?: SeasonStart
}

interface GameBook {
  readonly squads: Readonly<Record<Side, Squad>>
  readonly plays: readonly Play[]
}

export const createSeason = ({ seed = 1, clock = Date.now, start }: SeasonOptions = {}): Season => {
  const calendar = createCalendar(clock(), start)
  const openingWeek = calendar.weekAt(clock())

  const clubs: Club[] = CLUBS.map((identity, index) => ({
    ...identity,
    id: uuidOf(`club ${identity.abbreviation}`),
    qorTeamId: String(index + 1),
  }))
  const players = createPlayers(CLUBS, { seed, week: openingWeek })
  const games: Game[] = createSchedule(CLUBS, seed).map((fixture, index) => ({
    id: uuidOf(`game ${seed} ${index}`),
    qorGameId: String(calendar.year * 1000 + index + 1),
    week: fixture.week,
    homeAbbreviation: fixture.home,
    awayAbbreviation: fixture.away,
    kickoff: calendar.at(fixture),
    network: fixture.network,
  }))

  const playerById = new Map(players.map((player) => [player.id, player]))
  const clubByCode = new Map(clubs.map((club) => [club.abbreviation, club]))
  const weekGames = groupBy(games, ({ week }) => week)
  const squadLists = groupBy(players, ({ clubAbbreviation }) => clubAbbreviation)
  const playersOf = (code: string): Player[] => find(squadLists, code, 'club')

  const gamesOfWeek = (week: number) => weekGames.get(week) ?? []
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

  const bookOf = remember((game: Game): GameBook => {
    const squads = {
      home: pickSquad(playersOf(game.homeAbbreviation), game.week),
      away: pickSquad(playersOf(game.awayAbbreviation), game.week),
    }
    const random = createRandom(seed, 'game', game.week, game.homeAbbreviation)
    return { squads, plays: playGame(squads, random) }
  })
  // Games that kick off together drift apart, as they do on any Sunday.
  const paceOf = remember(
    (game: Game) => 1 + createRandom(seed, 'pace', game.week, game.homeAbbreviation).next() / 12,
  )
  const sinceKickoffOf = (game: Game) => (clock() - game.kickoff) * paceOf(game)

  const gameState = (game: Game) => {
    const sinceKickoff = sinceKickoffOf(game)
    return stateOf(sinceKickoff < 0 ? [] : bookOf(game).plays, sinceKickoff)
  }

  const isOver = (game: Game) => {
    const sinceKickoff = sinceKickoffOf(game)
    return sinceKickoff >= 0 && playedSeconds(sinceKickoff) >= lastSecond(bookOf(game).plays)
  }

  // A game's lines hold until its clock moves on.
  const counted = new Map<Game, { second: number; lines: Map<string, PlayerLines> }>()
  const linesOf = (game: Game): ReadonlyMap<string, PlayerLines> => {
    const sinceKickoff = sinceKickoffOf(game)
    if (sinceKickoff < 0) return new Map()
    const { plays, squads } = bookOf(game)
    const second = Math.min(lastSecond(plays), playedSeconds(sinceKickoff))
    const held = counted.get(game)
    if (held?.second === second) return held.lines
    const lines = countPlays(playsSoFar(plays, sinceKickoff), squads)
    counted.set(game, { second, lines })
    return lines
  }
  const linesOfPlayer = (playerId: string, week: number): PlayerLines => {
    const code = playerById.get(playerId)?.clubAbbreviation
    const game = code && gameOfClub(code, week)
    return (game && linesOf(game).get(playerId)) || NO_LINES
  }

  const projections = remember((game: Game) => {
    const [home, away] = [playersOf(game.homeAbbreviation), playersOf(game.awayAbbreviation)]
    const defence = (list: Player[]) =>
      list.find(({ position }) => position === 'DEF')?.rating ?? 0.5
    return new Map([
      ...projectClub(home, defence(away), game.week),
      ...projectClub(away, defence(home), game.week),
    ])
  })

  const currentWeek = () => calendar.weekAt(clock())
  const week = remember((number: number): SeasonWeek => {
    const weekly = gamesOfWeek(number)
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
        return weekly.some((game) => clock() >= game.kickoff && !isOver(game))
      },
    }
  })

  const clubRecord = (code: string): ClubRecord => {
    const margins = range(1, currentWeek()).flatMap((number) => {
      const game = gameOfClub(code, number)
      const state = game && gameState(game)
      if (state?.phase !== 'FINAL') return []
      const margin = state.homeScore - state.awayScore
      return [game?.homeAbbreviation === code ? margin : -margin]
    })
    return {
      wins: margins.filter((margin) => margin > 0).length,
      losses: margins.filter((margin) => margin < 0).length,
      ties: margins.filter((margin) => margin === 0).length,
    }
  }

  return {
    year: String(calendar.year),
    previousYear: String(calendar.year - 1),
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
    gamesOfWeek,
    gameOfClub,
    gameState,
    playsSoFar: (game) => playsSoFar(bookOf(game).plays, sinceKickoffOf(game)),
    onTheField: (game) => {
      const { possession, situation } = gameState(game)
      if (!possession || !situation) return []
      const { squads } = bookOf(game)
      return onTheField(squads[possession], squads[other(possession)])
    },
    stats: (playerId, number) => linesOfPlayer(playerId, number).stats,
    weekStats: (number) =>
      new Map(
        gamesOfWeek(number).flatMap((game) =>
          [...linesOf(game)].map(([playerId, { stats }]): [string, StatLine] => [playerId, stats]),
        ),
      ),
    projectedStats: (playerId, number) => {
      const code = playerById.get(playerId)?.clubAbbreviation
      const game = code && gameOfClub(code, number)
      return (game && projections(game).get(playerId)) || {}
    },
    advancedStats: (playerId, number) => linesOfPlayer(playerId, number).advanced,
  }
}
