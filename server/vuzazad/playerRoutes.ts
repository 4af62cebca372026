import { range } from '@/util/values'
import { RequestError } from '../http/RequestError'
import { isStarterSlot, slotOf } from '../leagues/slots'
import type { League } from '../leagues/types'
import { LAST_WEEK } from '../season/calendar'
import type { Player, Position } from '../season/types'
import { type GameCall, type GameRoute, leagueOf, weekOf } from './call'
import { envelope } from './envelope'
import { createFigures, type Figures } from './playerFigures'
import { newsOf } from './playerNews'
import { leaguePlayerRecord, playerRecord, playerRecords } from './playerRecords'
import { findPlayers, measured, readMeasure, sorted } from './playerSearch'
import { clubRecords, scheduleRecords } from './scheduleRecords'

const PLAYERS_PER_PAGE = 25
const LONGEST_PAGE = 100
const TOP_FREE_AGENTS = 10

const recordsOf = <Value>(players: readonly Player[], recordOf: (player: Player) => Value) =>
  Object.fromEntries(players.map((player) => [player.id, recordOf(player)]))

const search = (call: GameCall) => {
  const { fields, season } = call
  call.user()
  const league = leagueOf(call)
  const measure = readMeasure(call, 'sort')
  const week = measure.week ?? season.currentWeek()
  const offset = fields.integer('offset', 0, [0, Infinity])
  const count = fields.integer('count', PLAYERS_PER_PAGE, [1, LONGEST_PAGE])
  const figures = createFigures(call, league)
  const found = findPlayers(call, league, week, {
    status: fields.maybe('playerStatus') ?? 'all',
    slotId: fields.maybe('position'),
    name: fields.maybe('query'),
  })
  const mostFirst = sorted(found, measured(call, figures, measure))
  const all = fields.maybe('sortOrder') === 'asc' ? mostFirst.reverse() : mostFirst
  const page = all.slice(offset, offset + count)

  const { qorGames } = scheduleRecords(season, [week])
  const qorTeams = clubRecords(season, call.leagues.clubFigures, [week])
  const leaguePlayers = {
    params: { count, offset },
    playerIds: page.map(({ id }) => id),
    totalPlayerCount: all.length,
  }
  const block = {
    leagueId: league.id,
    players: recordsOf(page, ({ id }) => leaguePlayerRecord(call, league, id, week)),
    searchResults: { leaguePlayers },
  }
  const players = recordsOf(page, (player) => ({
    ...playerRecord(call, player),
    ...figures.record(player.id, [week]),
    ranks: figures.ranks(player.id),
  }))
  return envelope(season, { leagues: { [league.id]: block }, players, qorTeams }, { qorGames })
}

/** The league's positions, and its places that take several of them: name → who may play there. */
const placesOf = ({ slots }: League) => {
  const places = Object.keys(slots)
    .filter(isStarterSlot)
    .flatMap((slotId) => slotOf(slotId) ?? [])
  return new Map<string, readonly Position[]>([
    ...places
      .flatMap(({ positions }) => positions)
      .map((position) => [position, [position]] as const),
    ...places.map(({ abbreviation, positions }) => [abbreviation, positions] as const),
  ])
}

/** The app names points of a week or of the season by types of their own. */
const POINTS_TYPES: Readonly<Record<string, string>> = { weekPts: 'stats', seasonPts: 'stats' }

const topPlayers = (call: GameCall) => {
  const { fields, season } = call
  const league = leagueOf(call)
  const asked = readMeasure(call, 'stats')
  const measure = { ...asked, type: POINTS_TYPES[asked.type] ?? asked.type }
  const week = measure.week ?? season.currentWeek()
  const count = fields.integer('count', TOP_FREE_AGENTS, [1, LONGEST_PAGE])
  const figures = createFigures(call, league)
  const found = findPlayers(call, league, week, { status: fields.maybe('playerStatus') ?? 'all' })
  const best = sorted(found, measured(call, figures, measure))

  const tops = [...placesOf(league)].map(([name, positions]) => {
    const players = best.filter(({ position }) => positions.includes(position)).slice(0, count)
    return { name, players }
  })
  const positions = Object.fromEntries(
    tops.map(({ name, players }) => [
      name,
      {
        playerIds: players.map(({ id }) => id),
        players: recordsOf(players, ({ id }) => ({
          ...leaguePlayerRecord(call, league, id, week),
          ...figures.record(id, [week]),
        })),
      },
    ]),
  )
  const players = recordsOf(
    tops.flatMap((top) => top.players),
    (player) => playerRecord(call, player),
  )
  const block = { leagueId: league.id, positions }
  return envelope(season, { leagues: { [league.id]: block }, players })
}

const topFreeAgents = (call: GameCall) => {
  const [league, week] = [leagueOf(call), weekOf(call)]
  const playerIds = call.leagues.freeAgents(league.id, week).slice(0, TOP_FREE_AGENTS)
  const players = playerIds.map((id) => [id, leaguePlayerRecord(call, league, id, week)])
  const block = {
    leagueId: league.id,
    players: Object.fromEntries(players),
    searchResults: { topFreeAgents: { playerIds } },
  }
  return envelope(call.season, {
    leagues: { [league.id]: block },
    players: playerRecords(call, playerIds),
    qorTeams: clubRecords(call.season, call.leagues.clubFigures, [week]),
  })
}

const playerOf = ({ fields, season }: GameCall): Player => {
  const player = season.player(fields.text('playerId'))
  if (player) return player
  throw new RequestError(404, 'playerNotFound', 'This player is not in the game.', 'playerId')
}

const EVERY_WEEK = range(1, LAST_WEEK)

/** The backend keeps the statistics of one season: any other is empty. */
const detailsOf = (call: GameCall, figures: Figures, player: Player) => {
  const { fields, season } = call
  const isOfNow = (fields.maybe('season') ?? season.year) === season.year
  return isOfNow ? figures.record(player.id, EVERY_WEEK) : {}
}

const details = (call: GameCall) => {
  const player = playerOf(call)
  const { qorGames } = scheduleRecords(call.season, EVERY_WEEK)
  const qorTeams = clubRecords(call.season, call.leagues.clubFigures)
  const notes = newsOf(call.season, player)
  const record = {
    ...playerRecord(call, player),
    ...detailsOf(call, createFigures(call), player),
    news: notes.map(({ noteId }) => noteId),
    knq: { blurbs: [], charts: [] },
  }
  const players = { [player.id]: record }
  const news = Object.fromEntries(notes.map((note) => [note.noteId, note]))
  return envelope(call.season, { players, news, qorTeams }, { qorGames })
}

const leagueDetails = (call: GameCall) => {
  const [league, player] = [leagueOf(call), playerOf(call)]
  const figures = createFigures(call, league)
  const inLeague = {
    ...leaguePlayerRecord(call, league, player.id, weekOf(call)),
    ...detailsOf(call, figures, player),
    ranks: figures.ranks(player.id),
  }
  const block = { leagueId: league.id, players: { [player.id]: inLeague } }
  const players = { [player.id]: playerRecord(call, player) }
  return envelope(call.season, { leagues: { [league.id]: block }, players })
}

export const PLAYER_ROUTES: readonly GameRoute[] = [
  ['GET', '/league/players', search],
  ['GET', '/league/topplayers', topPlayers],
  ['GET', '/league/topfreeagents', topFreeAgents],
  ['GET', '/league/playerdetails', leagueDetails],
  ['GET', '/player/details', details],
]
