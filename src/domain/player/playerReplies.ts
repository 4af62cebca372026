/*
 * Merges a reply with player details into the players that are already loaded.
 * `reduceGetPlayerDetails` shapes each player in the reply's game: `readPlayer` picks the changed
 * fields, a deep merge puts them over the held player, and news, notes and games, which need their
 * own rules, are added last. Held objects are reused where nothing changed. The result has only
 * the reply's players, so the caller must combine it with the others.
 */
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { orElse, text } from '@/util/conversions'
import { parseDate } from '@/util/dates'
import { keepUnchanged, mergeDeep } from '@/util/deepMerge'
import { type ReplyRecord, recordAt, shapeMap } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import {
  gameOf,
  gamesOf,
  heldAt,
  listOfRecords,
  ownerOf,
  readPlayer,
  waiverEndOf,
  withMembers,
} from './playerRecords'
import type { Players, VuzazadPlayer } from './types'

/** Replaces the ids in a player's news with the items of `news`. Items that have loaded stay. */
export const poulatedNews = ({
  news,
  player,
}: {
  readonly news: ReplyRecord
  readonly player: { readonly news?: unknown }
}): readonly ReplyRecord[] =>
  Array.isArray(player.news)
    ? player.news.map((item) => (isRecord(item) ? item : heldAt(news, item))).filter(isRecord)
    : []

/**
 * A missing date counts as infinitely late, which puts the item first when the newest come first.
 */
const publishedAt = ({ publishedTimestamp }: ReplyRecord) =>
  parseDate(orElse(text, null)(publishedTimestamp))?.getTime() ?? Number.POSITIVE_INFINITY

/** Kinetiq's notes and charts: first those without a date, then newest first. */
export const populatedKNQNews = ({ knq }: Pick<VuzazadPlayer, 'knq'>): readonly ReplyRecord[] =>
  [...listOfRecords(knq?.blurbs), ...listOfRecords(knq?.charts)].sort((one, other) => {
    // Swapped so that the sort is descending: if `one` is from time 2000 and `other` from 1000,
    // the result is -1000 and `one` comes first.
    const [first, second] = [publishedAt(other), publishedAt(one)]
    // Two undated items would otherwise give Infinity - Infinity, which is NaN. With 0 they keep
    // their order.
    return first === second ? 0 : first - second
  })

/** Adds the reply's data about each game to the player's games. */
export const populatedQorGames = ({
  player: { qorGames: held = {} },
  qorGames,
}: {
  /**
   * Games under `week` move up to the top level: `{ week: { 2024: { 7: game } } }` becomes `{
   * 2024: { 7: game }, week: null }`. The null shows that nothing is left to move.
   */
  readonly player: Pick<VuzazadPlayer, 'qorGames'>
  /**
   * Game id → data about the game, which has priority over the entry's own members.
   */
  readonly qorGames: ReplyRecord
}): NonNullable<VuzazadPlayer['qorGames']> => ({
  ...held,
  ...shapeMap(held.week, (weeks) =>
    shapeMap(weeks, (entry) => ({ ...entry, ...recordAt(qorGames, String(entry.qorGameId)) })),
  ),
  week: null,
})

const gamesAfter = (
  held: VuzazadPlayer['qorGames'],
  sent: ReturnType<typeof gamesOf>,
  qorGames: ReplyRecord,
) => {
  // These games have already moved up and the reply brings no new ones.
  if (held && !held.week && !sent) return held
  const { week, ...seasons } = held ?? {}
  // A search only has single games, which must not replace the whole season.
  const found = populatedQorGames({ player: { qorGames: { week } }, qorGames })
  // Later members win, so seasons that are already held replace a search's single games. `sent`
  // only sets `week`; the next call moves it up, where a season from the reply replaces the held
  // one.
  const known = { ...found, ...seasons, ...sent }
  return keepUnchanged(held, populatedQorGames({ player: { qorGames: known }, qorGames }))
}

interface DetailsReply {
  readonly leagueId?: string | undefined
  readonly previousPlayers: Players | null | undefined
  readonly response: unknown
  /** The reply about the same players in the league, if requested. */
  readonly leaguePlayerDetailsResponse?: unknown
  readonly week?: number | string | null | undefined
}

/** Merges a reply's players into the loaded ones. */
export const reduceGetPlayerDetails = ({
  leagueId,
  leaguePlayerDetailsResponse,
  previousPlayers,
  response,
  week,
}: DetailsReply): { readonly players: Players; readonly playerId: string | undefined } => {
  const game = gameOf(response)
  // Without a separate league reply, the league's data is expected in the same game.
  const league = leaguePlayerDetailsResponse
    ? getCurrentSeasonOrFirstGame(leaguePlayerDetailsResponse)
    : game
  const inLeague = leagueId ? recordAt(league, 'leagues', leagueId, 'players') : {}
  const news = recordAt(game, 'news')
  const qorGames = recordAt(response, 'qorGames')

  const shapePlayer = (reply: ReplyRecord, playerId: string): VuzazadPlayer => {
    // A player who is new here starts with empty `ranks` and `stats`, so both exist even if the
    // reply lacks them.
    const held = heldAt(previousPlayers, playerId) ?? { ranks: {}, stats: {} }
    const ofLeague = heldAt(inLeague, playerId)
    const record = isRecord(ofLeague) ? ofLeague : {}
    // The league's fields replace the player's own, except `ranks` and `stats`, which are merged.
    const figures: ReplyRecord =
      record.ranks || record.stats
        ? {
            ranks: mergeDeep(recordAt(reply, 'ranks'), recordAt(record, 'ranks')),
            stats: mergeDeep(recordAt(reply, 'stats'), recordAt(record, 'stats')),
          }
        : {}
    // `figures` must come last because later records win. Otherwise the league's `ranks` and
    // `stats` would replace the player's own instead of being merged with them.
    const sent = readPlayer(held, reply, record, figures)
    if (isRecord(ofLeague)) {
      // Set even if the league sends no date: null then says that the player isn't on waivers,
      // whereas `readPlayer` would leave the field out.
      sent.waiverEndDate = waiverEndOf(ofLeague)
      if (leagueId) sent.waiverEndDates = { [leagueId]: sent.waiverEndDate }
      // Stored by league and week, so owners in other weeks survive the merge below.
      if (leagueId && week) sent.vuzazadTeam = { [leagueId]: { [week]: ownerOf(ofLeague) } }
    }
    const player = mergeDeep<VuzazadPlayer>(held, sent)
    // If the merge kept the same `knq` object, the notes needn't be collected and sorted again.
    const hasOldNotes = held.knqNews && held.knq === player.knq
    return withMembers(player, {
      news: reply.news
        ? keepUnchanged(held.news, poulatedNews({ news, player: reply }))
        : (held.news ?? []),
      knqNews: hasOldNotes ? held.knqNews : populatedKNQNews(player),
      qorGames: gamesAfter(held.qorGames, gamesOf(reply), qorGames),
    })
  }

  const players = shapeMap(game.players, shapePlayer)
  // Undefined if there are no players. JavaScript puts integer-like keys in ascending order, so
  // players 12 and 5 give "5", whatever the reply's order.
  return { players, playerId: Object.keys(players)[0] }
}
