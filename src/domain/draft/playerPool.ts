/*
 * Builds the map of draftable players and later refreshes their rank figures. One step merges the
 * backend's reply into the players already held; the other matches a second reply to them by
 * `qorGlobalEntityId`, so that id must be in the records by then. Both return new maps and leave
 * their input unchanged.
 */
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { amount, text, textOrEmpty } from '@/util/conversions'
import { type ReplyRecord, recordAt, shapeRecord, valueAt, whenSet } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import { heldAt, periods } from '../player/playerRecords'
import type { DraftPlayers, LiveDraftPlayer } from './types'

// The players to draft: short records from the draft server, completed with the backend's.

export const POOL_PLAYER = {
  advanced: whenSet(periods),
  byeWeek: whenSet(amount),
  draftStats: whenSet(periods),
  firstName: whenSet(text),
  imageUrl: whenSet(text),
  injuryGameStatus: whenSet(text),
  lastName: whenSet(text),
  name: whenSet(text),
  position: whenSet(text),
  projectedStats: whenSet(periods),
  qorGlobalEntityId: whenSet(text),
  qorTeamAbbr: whenSet(text),
  ranks: whenSet(periods),
  researchStats: whenSet(periods),
  stats: whenSet(periods),
}

interface Pool {
  readonly playerIds: readonly string[]
  readonly players: DraftPlayers
  readonly reply: unknown
}

/** Adds the backend's records to the draft's players. */
export const completePool = ({ playerIds, players, reply }: Pool): DraftPlayers => {
  const sent = recordAt(getCurrentSeasonOrFirstGame(reply), 'players')
  // Later spreads win: backend fields replace held ones, and the id is set last. Players missing
  // from `playerIds` drop out.
  return Object.fromEntries(
    playerIds.map((id) => [
      id,
      { ...heldAt(players, id), ...shapeRecord(POOL_PLAYER, recordAt(sent, id)), playerId: id },
    ]),
  )
}

const EXTRA_STATS = 'league-team-draft-extra-player-stats'

const withExtras = (player: LiveDraftPlayer, season: string, sent: ReplyRecord) => {
  const held = recordAt(player.projectedStats, 'season', season)
  // A first rank isn't a change: going from 8 to 5 sets a new time, going from no rank to 5
  // doesn't.
  const isNewRank = Boolean(held.valueBasedRank) && held.valueBasedRank !== sent.valueBasedRank
  const projected = {
    ...held,
    ...sent,
    valueBasedHighlight: String(sent.ValueBasedHighlight || sent.valueBasedHighlight),
    ...(isNewRank && { valueBasedRankUpdatedAt: String(Date.now()) }),
  }
  const { projectedStats } = player
  return {
    ...player,
    projectedStats: {
      ...projectedStats,
      season: { ...projectedStats?.season, [season]: projected },
    },
  }
}

interface Extras {
  /** The reply with the players' current adaptive ranks for the user's team. */
  readonly response: unknown
  readonly season: string
}

export const addExtraStats = (
  players: DraftPlayers,
  { response, season }: Extras,
): DraftPlayers => {
  // Maps backwards, from the reply's person id to the key in `players`. If two players share a
  // person id, the later one wins.
  const idOfPerson = new Map(
    Object.entries(players).map(([id, { qorGlobalEntityId }]) => [qorGlobalEntityId, id]),
  )
  const resources = valueAt(response, 'data')
  const changed: Record<string, LiveDraftPlayer> = {}
  for (const resource of Array.isArray(resources) ? resources : []) {
    const person = textOrEmpty(valueAt(resource, 'relationships', 'player', 'data', 'id'))
    // An empty person id stays empty here, so it can't match a player.
    const id = person && idOfPerson.get(person)
    const player = id ? players[id] : undefined
    const isOfSeason = isRecord(player?.projectedStats?.season?.[season])
    // Players without projected stats for this season are skipped, as are resources of other
    // types.
    if (!id || !player || !isOfSeason || valueAt(resource, 'type') !== EXTRA_STATS) continue
    changed[id] = withExtras(player, season, recordAt(resource, 'attributes'))
  }
  // Players that weren't changed keep their object identity.
  return { ...players, ...changed }
}
