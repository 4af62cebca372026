import { getCurrentSeasonOrFirstGame } from '@/api/vuzazad/gamesEnvelope'
import { integer, textsOrNone } from '@/util/conversions'
import { keepUnchanged, mergeDeep } from '@/util/deepMerge'
import {
  type ReplyRecord,
  recordAt,
  recordsOf,
  shapeMap,
  shapeRecord,
  valueAt,
} from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import { ownerOf, PLAYER, waiverEndOf } from './playerRecords'
import { type TopPlayersQuery, topPlayersQueryString } from './selectors'
import type { LeaguePlayer, PlayerState, TopPlayersEntry, VuzazadPlayer } from './types'

// What a player is in a league. Each kind of reply has its own way with who owns him.

/** The league's record of a player; the slice calls its owner the vuzazad team. */
const toLeaguePlayer = (record: ReplyRecord): LeaguePlayer => {
  const { ownerTeamId: _renamed, ...members } = record
  return { ...members, vuzazadTeamId: ownerOf(record), waiverEndDate: waiverEndOf(record) }
}

const ownedBy = (leagueId: string, week: number | string | undefined, teamId: unknown) =>
  week ? { vuzazadTeam: { [leagueId]: { [week]: ownerOf({ ownerTeamId: teamId }) } } } : {}

const addTo = (player: VuzazadPlayer | undefined, inLeague: LeaguePlayer, owned: object) =>
  mergeDeep<VuzazadPlayer>(player, { ...shapeRecord(PLAYER, inLeague), ...owned })

interface RosterMove {
  readonly leagueId: string
  readonly playerId: string
  readonly response: unknown
  readonly state: PlayerState
  /** Whose he is now, where the reply doesn't say; nobody's after a drop. */
  readonly teamId?: string | undefined
  readonly week: number | string
}

/** Whose a player is after an add or a drop. */
export const reduceLeaguePlayer = ({
  leagueId,
  playerId,
  response,
  state: { leaguePlayers = {}, players },
  teamId,
  week,
}: RosterMove) => {
  const game = getCurrentSeasonOrFirstGame(response)
  const sent = valueAt(game, 'leagues', leagueId, 'players', playerId)
  const held = leaguePlayers[leagueId]?.[playerId]
  const moved = (): LeaguePlayer => {
    if (isRecord(sent)) return toLeaguePlayer(sent)
    // A player on waivers is only claimed: he stays where he is.
    return held?.waiverEndDate ? held : { vuzazadTeamId: teamId ?? null }
  }
  const inLeague = moved()
  const owned = ownedBy(leagueId, week, inLeague.vuzazadTeamId)
  return {
    leaguePlayers: {
      ...leaguePlayers,
      [leagueId]: { ...leaguePlayers[leagueId], [playerId]: mergeDeep(held, inLeague) },
    },
    players: { ...players, [playerId]: addTo(players?.[playerId], inLeague, owned) },
    playerId,
  }
}

/** The best of each position, under the key of what was asked for. */
export const reduceTopPlayers = ({
  params,
  response,
}: {
  readonly params: TopPlayersQuery
  readonly response: unknown
}) => {
  const leagues = valueAt(getCurrentSeasonOrFirstGame(response), 'leagues')
  const sentLeagues = recordsOf(leagues)
  const lists = sentLeagues.flatMap(([, league]) => recordsOf(league.positions))
  const { season, statsType, week } = params
  const entry: TopPlayersEntry = {
    positions: Object.fromEntries(
      lists.map(([position, { playerIds }]) => [position, { playerIds: textsOrNone(playerIds) }]),
    ),
    season,
    statsType,
    week,
  }
  const listedIn = (league: ReplyRecord) =>
    recordsOf(league.positions).flatMap(([, { playerIds, players }]) =>
      textsOrNone(playerIds).flatMap((playerId) => {
        const record = valueAt(players, playerId)
        return isRecord(record)
          ? [[playerId, { ...record, vuzazadTeamId: ownerOf(record) }] as const]
          : []
      }),
    )
  const topPlayersQuery = topPlayersQueryString(params)
  return {
    leaguePlayers: shapeMap(leagues, (league) => Object.fromEntries(listedIn(league))),
    topPlayers: sentLeagues.length ? { [topPlayersQuery]: entry } : {},
    topPlayersQuery,
  }
}

interface SearchPage {
  readonly leagueId: string
  readonly playersResponse: unknown
  readonly previousLeaguePlayers: PlayerState['leaguePlayers']
  readonly previousPlayers: PlayerState['players']
  readonly selectedWeek: number | string | undefined
}

/** One page of a search; the statistics in it go to their own slice. */
export const reduceGetPlayers = ({
  leagueId,
  playersResponse,
  previousLeaguePlayers,
  previousPlayers,
  selectedWeek,
}: SearchPage) => {
  const game = getCurrentSeasonOrFirstGame(playersResponse)
  const league = recordAt(game, 'leagues', leagueId)
  const found = valueAt(league, 'searchResults', 'leaguePlayers')
  if (!isRecord(found)) throw new Error('players missing search results')

  const inLeague: Record<string, LeaguePlayer> = { ...previousLeaguePlayers?.[leagueId] }
  for (const [playerId, record] of recordsOf(league.players)) {
    inLeague[playerId] = toLeaguePlayer(record)
  }
  const players: Record<string, VuzazadPlayer> = { ...previousPlayers }
  for (const [playerId, reply] of recordsOf(valueAt(game, 'players'))) {
    const { projectedStats: _projected, stats: _stats, ...sent } = reply
    const held = players[playerId]
    const player = mergeDeep<VuzazadPlayer>(held, shapeRecord(PLAYER, sent))
    // A league that says nothing of a player whom it lists has him as a free agent.
    const isSent = isRecord(valueAt(league, 'players', playerId))
    const earlier = inLeague[playerId]
    const record = earlier && !isSent ? { ...earlier, vuzazadTeamId: null } : earlier
    if (record) inLeague[playerId] = record
    const owned = ownedBy(leagueId, selectedWeek, record?.vuzazadTeamId)
    players[playerId] = keepUnchanged(held, record ? addTo(player, record, owned) : player)
  }
  return {
    leaguePlayers: keepUnchanged(previousLeaguePlayers, {
      ...previousLeaguePlayers,
      [leagueId]: inLeague,
    }),
    offset: integer(valueAt(found, 'params', 'offset')) ?? 0,
    playerIds: textsOrNone(found.playerIds),
    players,
    total: integer(found.totalPlayerCount) ?? 0,
  }
}
