import { getCurrentSeasonOrFirstGame } from '@/api/vuzazad/gamesEnvelope'
import { includedOfType } from '@/api/vuzazad/resourceDocument'
import { amount, flag, orElse, text, UNREADABLE } from '@/util/conversions'
import { keepUnchanged, mergeDeep } from '@/util/deepMerge'
import {
  always,
  type ReplyRecord,
  recordAt,
  recordsOf,
  shapeRecord,
  valueAt,
} from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import { PLAYER, waiverEndOf } from './playerRecords'
import type { PlayerState, Players, VuzazadPlayer } from './types'

// What the version-3 backend and the draft room say of players, whom they know as persons.

type Ids = PlayerState['globalEntityIds']

/** Type → id → attributes, for the wanted types of a document's resources. */
export const reduceIncludedTypes = <Type extends string>({
  items,
  types,
}: {
  readonly items: unknown
  readonly types: readonly Type[]
}): Readonly<Record<Type, Readonly<Record<string, ReplyRecord>>>> => {
  const byType = new Map<string, Record<string, ReplyRecord>>(types.map((type) => [type, {}]))
  for (const [, { attributes, id, type }] of recordsOf(items)) {
    const ofType = byType.get(String(type))
    if (ofType && isRecord(attributes)) ofType[String(id)] = attributes
  }
  // One entry for each of the types.
  return Object.fromEntries(byType) as Readonly<Record<Type, Record<string, ReplyRecord>>>
}

/** League-wide person id → player id, with those players added. */
export const reduceGlobalEntityIds = ({
  players,
  previousGlobalEntityIds = {},
}: {
  readonly players: Players
  readonly previousGlobalEntityIds: Ids
}): NonNullable<Ids> => {
  const ids: Record<string, string> = {}
  for (const [playerId, { qorGlobalEntityId }] of Object.entries(players)) {
    if (qorGlobalEntityId) ids[qorGlobalEntityId] = playerId
  }
  return mergeDeep(previousGlobalEntityIds, ids)
}

const EVERYBODY = {
  byeWeek: always(amount),
  firstName: always(text),
  imageUrl: always(text),
  isReserveStatus: always(flag),
  isUndroppable: always(flag),
  jerseyNumber: always(amount),
  lastName: always(text),
  name: always(text),
  position: always(text),
}

/** The list of all players: who they are, and where they play. */
export const reducePlayersV3 = (held: Players | null | undefined, document: unknown): Players => {
  const clubs = new Map(
    includedOfType(document, 'qor-teams').map(({ abbr, id }) => [id, orElse(text, '')(abbr)]),
  )
  const players: Record<string, VuzazadPlayer> = { ...held }
  for (const [, resource] of recordsOf(valueAt(document, 'data'))) {
    const attributes = recordAt(resource, 'attributes')
    const playerId = orElse(text, '')(valueAt(attributes, 'legacyIds', 'vuzazadPlayerId'))
    if (!playerId) continue
    const clubId = valueAt(resource, 'relationships', 'qorTeam', 'data', 'id')
    const qorTeamAbbr = clubs.get(clubId)
    players[playerId] = {
      ...players[playerId],
      ...shapeRecord(EVERYBODY, attributes),
      playerId,
      qorGlobalEntityId: orElse(text, '')(resource.id),
      ...(qorTeamAbbr && { qorTeamAbbr }),
    }
  }
  return keepUnchanged(held, players)
}

const figure = (sent: unknown) => {
  const value = amount(sent)
  return value === UNREADABLE ? undefined : value
}

const inSeason = (of: ReplyRecord | undefined, line: ReplyRecord) =>
  of && { season: { [String(of.season)]: line } }

const inWeek = (of: ReplyRecord | undefined, line: ReplyRecord) =>
  of && { week: { [String(of.season)]: { [String(of.week)]: line } } }

const LEAGUE_STATS = [
  'player-season-ranks',
  'player-season-projected-points',
  'player-week-projected-points',
  'player-qor-team-opponent-rank-against-position',
] as const

/** What a league says of its players: ranks, projections and the end of their waivers. */
export const reduceLeaguePlayersV3 = (
  { globalEntityIds = {}, players: held }: Pick<PlayerState, 'globalEntityIds' | 'players'>,
  document: unknown,
): Players => {
  const stats = reduceIncludedTypes({
    items: valueAt(document, 'included'),
    types: LEAGUE_STATS,
  })
  const players: Record<string, VuzazadPlayer> = { ...held }
  for (const [, resource] of recordsOf(valueAt(document, 'data'))) {
    const personId = valueAt(resource, 'relationships', 'player', 'data', 'id')
    const playerId = globalEntityIds[String(personId)]
    if (!playerId) continue
    const named = recordsOf(valueAt(resource, 'relationships', 'stats', 'data'))
    const [rank, ofSeason, ofWeek, opponent] = LEAGUE_STATS.map((wanted) => {
      const reference = named.find(([, { type }]) => type === wanted)
      return stats[wanted][String(reference?.[1].id)]
    })
    const projectedStats = {
      ...inSeason(ofSeason, { pts: figure(ofSeason?.points) }),
      ...inWeek(ofWeek, { pts: figure(ofWeek?.points) }),
    }
    players[playerId] = mergeDeep<VuzazadPlayer>(players[playerId], {
      waiverEndDate: waiverEndOf(recordAt(resource, 'attributes')),
      ...(rank && { ranks: { ...inSeason(rank, { rank: figure(rank.rank) }) } }),
      projectedStats,
      ...(ofWeek && { advanced: { ...inWeek(ofWeek, { opponent }) } }),
    })
  }
  return players
}

/** What the rest of the season should bring each player. */
export const reduceRestOfSeasonPoints = (
  { globalEntityIds = {}, players: held }: Pick<PlayerState, 'globalEntityIds' | 'players'>,
  { response, season }: { readonly response: unknown; readonly season: number | string },
): Players => {
  const players: Record<string, VuzazadPlayer> = { ...held }
  for (const projection of includedOfType(response, 'player-rest-of-season-projected-points')) {
    const playerId = globalEntityIds[String(projection.playerId)]
    if (!playerId) continue
    const pts = figure(projection.points)
    players[playerId] = mergeDeep<VuzazadPlayer>(players[playerId], {
      restOfSeasonProjectedStats: { season: { [season]: { pts } } },
    })
  }
  return players
}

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
  ranks: always(PLAYER.ranks.convert),
}

/** The players whom a draft can choose from. */
export const reduceDraftPlayers = (response: unknown): Players =>
  Object.fromEntries(
    recordsOf(valueAt(getCurrentSeasonOrFirstGame(response), 'players')).map(([playerId, sent]) => [
      playerId,
      { ...shapeRecord(DRAFTED, sent), playerId },
    ]),
  )
