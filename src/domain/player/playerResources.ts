/*
 * Turns lists of resources, and the draft's players, into players stored by player id. Resources
 * name a player by person id, so `reduceLeaguePlayersV3` and `reduceRestOfSeasonPoints` depend on
 * the map that `reduceGlobalEntityIds` builds, and skip whoever isn't in it. `reducePlayersV3`
 * needs no such map, because its resources contain both ids. Each reducer puts the new fields over
 * the held player and returns only the players of its reply, which the caller must combine with
 * the rest.
 */
import { includedOfType } from '@/domain/replies/resourceDocument'
import { amount, flag, orElse, text, UNREADABLE } from '@/util/conversions'
import { keepUnchanged, mergeDeep } from '@/util/deepMerge'
import {
  always,
  type ReplyRecord,
  recordAt,
  shapeMap,
  shapeRecord,
  valueAt,
  whenPresent,
} from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import {
  gameOf,
  heldAt,
  listOfRecords,
  type NewPlayer,
  periods,
  waiverEndOf,
  withMembers,
} from './playerRecords'
import type { PlayerState, Players, VuzazadPlayer } from './types'

// Reads players from replies of the version-3 backend, which uses QOR's person ids. Also reads the
// players that can be drafted.

type Ids = PlayerState['globalEntityIds']
/**
 * The first map leads from a reply's person id to the player id, the second from there to the
 * loaded player.
 */
type Held = Pick<PlayerState, 'globalEntityIds' | 'players'>

const resourcesOf = (document: unknown) => {
  const data = valueAt(document, 'data')
  // An empty list is fine and gives no players; only a reply without a list throws.
  if (!Array.isArray(data)) throw new Error('players missing data')
  return listOfRecords(data)
}

/** Type → id → attributes, for the given types. */
export const reduceIncludedTypes = <Type extends string>({
  items,
  types,
}: {
  readonly items: unknown
  readonly types: readonly Type[]
}): Readonly<Record<Type, Readonly<Record<string, ReplyRecord>>>> => {
  // Each type gets its map up front, so a type that the reply lacks gives an empty map instead of
  // undefined.
  const byType = new Map<string, Record<string, ReplyRecord>>(types.map((type) => [type, {}]))
  for (const { attributes, id, type } of listOfRecords(items)) {
    const ofType = byType.get(String(type))
    // Types that weren't asked for have no map and are skipped. If an id is repeated within a
    // type, the later attributes win.
    if (ofType && isRecord(attributes)) ofType[String(id)] = attributes
  }
  // `byType` has an entry for each type.
  return Object.fromEntries(byType) as Readonly<Record<Type, Record<string, ReplyRecord>>>
}

/** Adds these players to the map of QOR's person id → player id. */
export const reduceGlobalEntityIds = ({
  players,
  previousGlobalEntityIds,
}: {
  readonly players: Players
  readonly previousGlobalEntityIds: Ids
}): NonNullable<Ids> => {
  const ids: Record<string, string> = {}
  for (const playerId of Object.keys(players)) {
    const personId = players[playerId]?.qorGlobalEntityId
    // Players without a person id are left out, as nothing could look them up.
    if (personId) ids[personId] = playerId
  }
  // Returns the previous map itself if it already has all these ids, so its identity only changes
  // with its content.
  return withMembers(previousGlobalEntityIds, ids)
}

/**
 * Covers only what is in a resource's attributes. `reducePlayersV3` adds the ids and the club,
 * which are elsewhere in the document.
 */
const EVERYBODY = {
  byeWeek: always(amount),
  firstName: always(text),
  imageUrl: always(text),
  injuryGameStatus: whenPresent(text),
  isReserveStatus: always(flag),
  isUndroppable: always(flag),
  jerseyNumber: always(amount),
  lastName: always(text),
  name: always(text),
  position: always(text),
}

/** Reads the list of all players, with their clubs. */
export const reducePlayersV3 = (held: PlayerState['players'], document: unknown): Players => {
  // Clubs are in the document's `included` list, and a player only refers to one by id.
  const clubs = reduceIncludedTypes({
    items: valueAt(document, 'included'),
    types: ['qor-teams'],
  })['qor-teams']
  const players: Record<string, VuzazadPlayer> = {}
  for (const resource of resourcesOf(document)) {
    const attributes = recordAt(resource, 'attributes')
    const playerId = orElse(text, '')(valueAt(attributes, 'legacyIds', 'vuzazadPlayerId'))
    // Players are stored by this id, so a person without one can't be stored.
    if (!playerId) continue
    const club = heldAt(clubs, valueAt(resource, 'relationships', 'qorTeam', 'data', 'id'))
    const qorTeamAbbr = orElse(text, '')(club?.abbr)
    const player: NewPlayer = shapeRecord(EVERYBODY, attributes)
    player.playerId = playerId
    player.qorGlobalEntityId = orElse(text, '')(resource.id)
    // Left unset if the club is unknown, so that the held abbreviation stays.
    if (qorTeamAbbr) player.qorTeamAbbr = qorTeamAbbr
    // A shallow merge: fields that this reply doesn't set, such as `stats`, stay as they were.
    players[playerId] = withMembers<VuzazadPlayer>(heldAt(held, playerId), player)
  }
  return players
}

/**
 * Keeps the `UNREADABLE` marker out of the stored statistics by turning it into undefined.
 */
const figure = (sent: unknown) => {
  const value = amount(sent)
  return value === UNREADABLE ? undefined : value
}

const inSeason = ({ season }: ReplyRecord, line: ReplyRecord) => ({
  season: { [String(season)]: line },
})

/**
 * A line for week 7 of 2024 becomes `{ week: { '2024': { '7': line } } }`, the same nesting that
 * `periods` produces.
 */
const inWeek = ({ season, week }: ReplyRecord, line: ReplyRecord) => ({
  week: { [String(season)]: { [String(week)]: line } },
})

/**
 * The order matters: `reduceLeaguePlayersV3` unpacks the results by position, so a type added in
 * between would shift the ones after it.
 */
const LEAGUE_STATS = [
  'player-season-ranks',
  'player-season-projected-points',
  'player-week-projected-points',
  'player-qor-team-opponent-rank-against-position',
] as const

/** Reads the players' ranks, projections and waivers in a league. */
export const reduceLeaguePlayersV3 = (
  { globalEntityIds, players: held }: Held,
  document: unknown,
  leagueId: string,
): Players => {
  const stats = reduceIncludedTypes({
    items: valueAt(document, 'included'),
    types: LEAGUE_STATS,
  })
  const players: Record<string, VuzazadPlayer> = {}
  for (const resource of resourcesOf(document)) {
    const personId = valueAt(resource, 'relationships', 'player', 'data', 'id')
    const playerId = heldAt(globalEntityIds, personId)
    if (!playerId) continue
    // The resource only names its statistics by type and id. Their attributes are in `stats`.
    const named = listOfRecords(valueAt(resource, 'relationships', 'stats', 'data'))
    // Gives undefined for a type that the resource doesn't name or whose attributes weren't sent.
    const [rank, ofSeason, ofWeek, opponent] = LEAGUE_STATS.map((wanted) =>
      heldAt(stats[wanted], named.find(({ type }) => type === wanted)?.id),
    )
    // Spreading undefined adds nothing, so only the periods that were sent appear. With just 12.5
    // points for week 7 of 2024, this is `{ week: { '2024': { '7': { pts: 12.5 } } } }`.
    const projected = {
      ...(ofSeason && inSeason(ofSeason, { pts: figure(ofSeason.points) })),
      ...(ofWeek && inWeek(ofWeek, { pts: figure(ofWeek.points) })),
    }
    const waiverEndDate = waiverEndOf(recordAt(resource, 'attributes'))
    // The merge is deep so that waiver dates in other leagues and figures of other weeks stay.
    // `opponent` is stored under the season and week of `ofWeek`, so it is dropped if there is no
    // weekly projection.
    players[playerId] = mergeDeep<VuzazadPlayer>(heldAt(held, playerId), {
      waiverEndDate,
      waiverEndDates: { [leagueId]: waiverEndDate },
      ...(rank && { ranks: inSeason(rank, { rank: figure(rank.rank) }) }),
      ...((ofSeason || ofWeek) && { projectedStats: projected }),
      ...(ofWeek && { advanced: inWeek(ofWeek, { opponent }) }),
    })
  }
  return players
}

/** Reads the players' projections for the rest of the season. */
export const reduceRestOfSeasonPoints = (
  { globalEntityIds, players: held }: Held,
  { response, season }: { readonly response: unknown; readonly season: number | string },
): Players => {
  const players: Record<string, VuzazadPlayer> = {}
  for (const projection of includedOfType(response, 'player-rest-of-season-projected-points')) {
    // Despite its name, this `playerId` is looked up as a person id.
    const playerId = heldAt(globalEntityIds, projection.playerId)
    if (!playerId) continue
    // The season is the caller's, not the projection's: 2024 with 88 points adds `{ season: {
    // 2024: { pts: 88 } } }`.
    players[playerId] = mergeDeep<VuzazadPlayer>(heldAt(held, playerId), {
      restOfSeasonProjectedStats: { season: { [season]: { pts: figure(projection.points) } } },
    })
  }
  return players
}

/**
 * Unreadable `ranks`, such as an empty list, become `{}`.
 */
const DRAFTED = {
  qorGlobalEntityId: always(text),
  name: always(text),
  firstName: always(text),
  lastName: always(text),
  position: always(text),
  qorTeamAbbr: always(text),
  qorTeamId: always(text),
  injuryGameStatus: always(text),
  imageUrl: always(text),
  smallImageUrl: always(text),
  largeImageUrl: always(text),
  byeWeek: always(amount),
  ranks: always(orElse(periods, {})),
}

/** Reads the players that can be drafted. */
export const reduceDraftPlayers = (held: PlayerState['players'], response: unknown): Players =>
  shapeMap(gameOf(response).players, (sent, playerId) => {
    const before = heldAt(held, playerId)
    const player: NewPlayer = shapeRecord(DRAFTED, sent)
    // The id is the key in the reply's map, not one of the converted fields.
    player.playerId = playerId
    // `withMembers` compares by identity, and `ranks` has just been built anew, so on its own it
    // would return a new player even for equal data. It also replaces held `ranks` as a whole.
    return keepUnchanged(before, withMembers<VuzazadPlayer>(before, player))
  })
