/*
 * Answers the app's requests about players: searches, top lists and the details of one player. A
 * handler reads the league or player from the request, picks the players, and joins their records
 * with figures from `createFigures`. What depends on a league goes into that league's block, and
 * what is true of the player everywhere goes into `players`, both keyed by player id. `envelope`
 * then wraps the result. Lists are sorted in full before they are cut, so that pages and top
 * places come from the whole order.
 */
import { mergeDeep } from '@/util/deepMerge'
import { isRecord, range } from '@/util/values'
import { createFields, readJson } from '../http/fields'
import { RequestError } from '../http/RequestError'
import { isStarterSlot, slotOf } from '../leagues/rosters/slots'
import type { League } from '../leagues/types'
import { LAST_WEEK } from '../season/calendar'
import type { Player, Position } from '../season/types'
import { type GameCall, type GameRoute, leagueOf, weekOf } from './call'
import { envelope } from './envelope'
import { createFigures } from './playerFigures'
import { newsOf } from './playerNews'
import { leaguePlayerRecord, playerRecord, playerRecords, rosterWeekOf } from './playerRecords'
import { findPlayers, measured, readMeasure, sorted } from './playerSearch'
import { trackingNotesOf } from './playerTracking'
import { clubRecords, scheduleRecords } from './scheduleRecords'

const PLAYERS_PER_PAGE = 25
const LONGEST_PAGE = 500
const TOP_FREE_AGENTS = 10
const REST_OF_SEASON = 'restOfSeasonProjectedStats'

const recordsOf = <Value>(players: readonly Player[], recordOf: (player: Player) => Value) =>
  Object.fromEntries(players.map((player) => [player.id, recordOf(player)]))

/** The kinds of statistics that the list shows. */
const shownIn = ({ fields }: GameCall) => {
  const sent = readJson(fields.maybe('stats') ?? '[]')
  // Anything but an array counts as an empty list, and entries that aren't objects are dropped.
  // The `sort` field is stricter: `readMeasure` answers 400 if it isn't an object.
  return (Array.isArray(sent) ? sent : []).filter(isRecord).map(createFields)
}

/**
 * The statistic to sort by. For projections of the rest of the season, the type in `sort` is the
 * same as for the whole season; only `stats` has the right one.
 */
const sortOf = (call: GameCall) => {
  const measure = readMeasure(call, 'sort')
  const [first] = shownIn(call)
  const isOfRest = first?.maybe('type') === REST_OF_SEASON && measure.type === 'projectedStats'
  return isOfRest ? { ...measure, type: REST_OF_SEASON } : measure
}

/** The week whose games the request asks for, if any. */
const shownWeekOf = (call: GameCall) => {
  const games = shownIn(call).find((figures) => figures.maybe('type') === 'qorGames')
  // An absent or empty week gives undefined, which lets the search fall back to the current week.
  return games?.maybe('week') ? games.integer('week', 1, [1, LAST_WEEK]) : undefined
}

const search = (call: GameCall) => {
  const { fields, leagues, season } = call
  call.user()
  const league = leagueOf(call)
  const measure = sortOf(call)
  // This week decides which games and figures are shown. A week in the sort measure wins over the
  // one in `stats`.
  const shownWeek = measure.week ?? shownWeekOf(call) ?? season.currentWeek()
  const offset = fields.integer('offset', 0, [0, Infinity])
  const count = fields.integer('count', PLAYERS_PER_PAGE, [1, LONGEST_PAGE])
  const figures = createFigures(call, league)
  const isOfBefore = measure.season === season.previousYear
  // False unless the list is sorted by last season, in which case the order comes from these
  // figures and last season's records are added to those of this season.
  const before = isOfBefore && createFigures(call, league, season.previousYear)
  // Players who are free today can be added, even if the list shows another week.
  const rosterWeek = rosterWeekOf(call, league)
  const found = findPlayers(call, league, rosterWeek, {
    status: fields.maybe('playerStatus') ?? 'all',
    slotId: fields.maybe('position'),
    name: fields.maybe('query'),
  })
  const all = sorted(found, measured(call, before || figures, measure), {
    isRising: fields.maybe('sortOrder') === 'asc',
    promise: leagues.projectedSeasonPoints(league.id),
  })
  // An offset past the end gives an empty page, while `totalPlayerCount` still tells how many
  // players matched.
  const page = all.slice(offset, offset + count)

  const { qorGames } = scheduleRecords(season, [shownWeek])
  const qorTeams = clubRecords(season, leagues.clubFigures, [shownWeek])
  const leaguePlayers = {
    params: { count, offset },
    playerIds: page.map(({ id }) => id),
    totalPlayerCount: all.length,
  }
  const block = {
    leagueId: league.id,
    players: recordsOf(page, ({ id }) => leaguePlayerRecord(call, league, id, rosterWeek)),
    searchResults: { leaguePlayers },
  }
  // Last season's part is asked for with an empty list of weeks, because the shown week belongs to
  // this season.
  const players = recordsOf(page, (player) =>
    mergeDeep<object>(
      {
        ...playerRecord(call, player),
        ...figures.record(player.id, [shownWeek]),
        ranks: figures.ranks(player.id, [shownWeek]),
      },
      before ? { ...before.record(player.id, []), ranks: before.ranks(player.id, []) } : {},
    ),
  )
  return envelope(season, { leagues: { [league.id]: block }, players, qorTeams }, { qorGames })
}

/** Name of a position or lineup slot → the positions that fit. */
const placesOf = ({ slots }: League) => {
  const places = Object.keys(slots)
    .filter(isStarterSlot)
    .flatMap((slotId) => slotOf(slotId) ?? [])
  // A slot for RB and WR adds three entries: one for each position alone, and one for both under
  // the slot's abbreviation. Repeated positions collapse into one key. Slots come last, so where
  // an abbreviation equals a position's name, the slot's own positions win.
  return new Map<string, readonly Position[]>([
    ...places
      .flatMap(({ positions }) => positions)
      .map((position) => [position, [position]] as const),
    ...places.map(({ abbreviation, positions }) => [abbreviation, positions] as const),
  ])
}

/** The app has its own names for the points of a week and of the season. */
const POINTS_TYPES: Readonly<Record<string, string>> = { weekPts: 'stats', seasonPts: 'stats' }

const topPlayers = (call: GameCall) => {
  const { fields, leagues, season } = call
  const league = leagueOf(call)
  const asked = readMeasure(call, 'stats')
  // Types that aren't in `POINTS_TYPES` stay as they were sent.
  const measure = { ...asked, type: POINTS_TYPES[asked.type] ?? asked.type }
  const week = measure.week ?? rosterWeekOf(call, league)
  const count = fields.integer('count', TOP_FREE_AGENTS, [1, LONGEST_PAGE])
  const figures = createFigures(call, league)
  const found = findPlayers(call, league, week, { status: fields.maybe('playerStatus') ?? 'all' })
  const promise = leagues.projectedSeasonPoints(league.id)
  // Sorted once for all the lists, since filtering by position keeps the order.
  const best = sorted(found, measured(call, figures, measure), { promise })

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
          ...figures.pointsRecord(id, [week]),
        })),
      },
    ]),
  )
  // A player can be in several lists, such as that of the position and that of a wider slot.
  // Keying by id leaves one record for them.
  const players = recordsOf(
    tops.flatMap((top) => top.players),
    (player) => ({
      ...playerRecord(call, player),
      ranks: figures.ranks(player.id, []),
      researchStats: figures.researchRecord(player.id, [week]),
    }),
  )
  const block = { leagueId: league.id, positions }
  return envelope(season, { leagues: { [league.id]: block }, players })
}

const topFreeAgents = (call: GameCall) => {
  const [league, week] = [leagueOf(call), weekOf(call)]
  // Takes the order in which `freeAgents` returns the players, without sorting by a measure from
  // the request.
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
  throw new RequestError(404, 'playerNotFound', 'We couldn’t find this player.', 'playerId')
}

const EVERY_WEEK = range(1, LAST_WEEK)

/** Statistics of the requested season, and of last season if the request includes it. */
const detailsOf = (call: GameCall, player: Player, league?: League) => {
  const { fields, season } = call
  const wanted = fields.maybe('season') ?? season.year
  const years = fields.flag('includePreviousSeason') ? [wanted, season.previousYear] : [wanted]
  // The set matters when the request names last season and also includes it, which would otherwise
  // read the same season twice. Years other than this one and the last are dropped. If none is
  // left, the record and the games are empty objects.
  const books = [...new Set(years)]
    .filter((year) => [season.year, season.previousYear].includes(year))
    .map((year) => createFigures(call, league, year))
  // Ranks are added only for a request within a league, and for a single week, although the
  // statistics cover every week.
  const records = books.map((figures) => ({
    ...figures.record(player.id, EVERY_WEEK),
    ...(league && { ranks: figures.ranks(player.id, [weekOf(call)]) }),
  }))
  const games = books.flatMap((figures) => Object.entries(figures.gamesOf(player.id)))
  return {
    record: records.reduce((merged, record) => mergeDeep<object>(merged, record), {}),
    qorGames: Object.fromEntries(games),
  }
}

const details = (call: GameCall) => {
  const player = playerOf(call)
  const { qorGames, record } = detailsOf(call, player)
  const qorTeams = clubRecords(call.season, call.leagues.clubFigures)
  const notes = newsOf(call.season, player)
  const players = {
    [player.id]: {
      ...playerRecord(call, player),
      ...record,
      news: notes.map(({ noteId }) => noteId),
      knq: trackingNotesOf(call, player),
    },
  }
  // The player's record lists only the ids of the notes, and the app finds their contents here.
  const news = Object.fromEntries(notes.map((note) => [note.noteId, note]))
  return envelope(call.season, { players, news, qorTeams }, { qorGames })
}

/**
 * Unlike `details`, this puts the statistics into the league's block, because they are worked out
 * for that league. The player's general record stays without them, and the games that `detailsOf`
 * also returns are left out.
 */
const leagueDetails = (call: GameCall) => {
  const [league, player] = [leagueOf(call), playerOf(call)]
  const inLeague = {
    ...leaguePlayerRecord(call, league, player.id, weekOf(call)),
    ...detailsOf(call, player, league).record,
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
