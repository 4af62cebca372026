import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { integer, textsOrNone } from '@/util/conversions'
import { keepUnchanged, mergeDeep } from '@/util/deepMerge'
import { type ReplyRecord, recordAt, recordsOf, shapeMap, valueAt } from '@/util/shapeRecord'
import { isRecord, range } from '@/util/values'
import {
  gameOf,
  gamesOf,
  heldAt,
  ownerOf,
  readPlayer,
  waiverEndOf,
  withMembers,
} from './playerRecords'
import { type TopPlayersQuery, topPlayersQueryString } from './selectors'
import type { LeaguePlayer, PlayerState, TopPlayersEntry, VuzazadPlayer } from './types'

// What replies say about a league's players, such as who owns them. Each reply has its own format.

/** Renames `ownerTeamId` to `vuzazadTeamId`, its name in the slice. */
const toLeaguePlayer = (record: ReplyRecord): LeaguePlayer => {
  const { ownerTeamId: _renamed, ...members } = record
  return { ...members, vuzazadTeamId: ownerOf(record), waiverEndDate: waiverEndOf(record) }
}

/** Turns a player's data in a league into the player's fields. Sets the owner for all `weeks`. */
const fromLeague = (
  inLeague: LeaguePlayer,
  leagueId: string,
  weeks: readonly (number | string)[],
): VuzazadPlayer => {
  const player = readPlayer(undefined, inLeague)
  const { waiverEndDate } = inLeague
  if (waiverEndDate !== undefined) player.waiverEndDates = { [leagueId]: waiverEndDate }
  if (weeks.length) {
    const owners = weeks.map((week) => [week, inLeague.vuzazadTeamId])
    player.vuzazadTeam = { [leagueId]: Object.fromEntries(owners) }
  }
  return player
}

const LAST_WEEK = 18

interface RosterMove {
  readonly leagueId: string
  readonly playerId: string
  readonly response: unknown
  readonly state: PlayerState
  /** New owner if the reply lacks the player; undefined after a drop. */
  readonly teamId?: string | undefined
  readonly week: number | string
}

/** Updates a player's owner after an add or a drop. */
export const reduceLeaguePlayer = ({
  leagueId,
  playerId,
  response,
  state: { leaguePlayers, players },
  teamId,
  week,
}: RosterMove) => {
  const sent = valueAt(gameOf(response), 'leagues', leagueId, 'players', playerId)
  const held = leaguePlayers?.[leagueId]?.[playerId]
  const moved = (): LeaguePlayer => {
    if (isRecord(sent)) return toLeaguePlayer(sent)
    // Adding a player on waivers is only a claim, so the owner stays.
    return held?.waiverEndDate ? held : { vuzazadTeamId: teamId ?? null }
  }
  const inLeague = moved()
  // The new owner is set for all later weeks too.
  const weeks = range(Number(week), LAST_WEEK)
  const player = mergeDeep(players?.[playerId], fromLeague(inLeague, leagueId, weeks))
  return {
    leaguePlayers: withMembers(leaguePlayers, {
      [leagueId]: withMembers(leaguePlayers?.[leagueId], {
        [playerId]: mergeDeep(held, inLeague),
      }),
    }),
    players: withMembers(players, { [playerId]: player }),
    playerId,
  }
}

/** The top players of each position, stored by `topPlayersQueryString`. */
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
    recordsOf(league.positions).flatMap(([, position]) =>
      textsOrNone(position.playerIds).flatMap((playerId) => {
        const record = heldAt(recordAt(position, 'players'), playerId)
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

/** A page of search results, without the statistics, which have their own slice. */
export const reduceGetPlayers = ({
  leagueId,
  playersResponse,
  previousLeaguePlayers,
  previousPlayers,
  selectedWeek,
}: SearchPage) => {
  const game = gameOf(playersResponse)
  const league = recordAt(game, 'leagues', leagueId)
  const found = valueAt(league, 'searchResults', 'leaguePlayers')
  if (!isRecord(found)) throw new Error('players missing search results')

  const held = previousLeaguePlayers?.[leagueId]
  const inLeague: Record<string, LeaguePlayer> = Object.fromEntries(recordsOf(league.players))
  const players = shapeMap(game.players, (reply, playerId) => {
    const { projectedStats: _projected, stats: _stats, ...sent } = reply
    const before = heldAt(previousPlayers, playerId)
    const player = readPlayer(before, sent)
    const games = gamesOf(reply)
    if (games) player.qorGames = games
    const record = heldAt(inLeague, playerId) ?? heldAt(held, playerId)
    // Without a record in this league, the player keeps the owner from earlier replies.
    if (!record) return mergeDeep<VuzazadPlayer>(before, player)
    const renamed = toLeaguePlayer(record)
    inLeague[playerId] = keepUnchanged(heldAt(held, playerId), renamed)
    const all = mergeDeep<VuzazadPlayer>(
      player,
      fromLeague(renamed, leagueId, selectedWeek ? [selectedWeek] : []),
    )
    return mergeDeep(before, all)
  })
  return {
    leaguePlayers: withMembers(previousLeaguePlayers, { [leagueId]: withMembers(held, inLeague) }),
    offset: integer(valueAt(found, 'params', 'offset')) ?? 0,
    playerIds: textsOrNone(found.playerIds),
    players: withMembers(previousPlayers, players),
    total: integer(found.totalPlayerCount) ?? 0,
  }
}
