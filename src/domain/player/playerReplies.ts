import { getCurrentSeasonOrFirstGame } from '@/api/vuzazad/gamesEnvelope'
import { orElse, text } from '@/util/conversions'
import { parseDate } from '@/util/dates'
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
import { listOfRecords, ownerOf, PLAYER, waiverEndOf } from './playerRecords'
import type { Players, VuzazadPlayer } from './types'

/** A player's news: the reply names them by id, and earlier ones are there already. */
export const poulatedNews = ({
  news,
  player,
}: {
  readonly news: ReplyRecord
  readonly player: { readonly news?: unknown }
}): readonly ReplyRecord[] =>
  Array.isArray(player.news)
    ? player.news.map((item) => (isRecord(item) ? item : news[String(item)])).filter(isRecord)
    : []

const publishedAt = ({ publishedTimestamp }: ReplyRecord) =>
  parseDate(orElse(text, null)(publishedTimestamp))?.getTime() ?? Number.POSITIVE_INFINITY

/** Notes and charts of the player tracking: those without a date first, then the newest. */
export const populatedKNQNews = ({ knq }: Pick<VuzazadPlayer, 'knq'>): readonly ReplyRecord[] =>
  [...listOfRecords(knq?.blurbs), ...listOfRecords(knq?.charts)].sort((one, other) => {
    const [first, second] = [publishedAt(other), publishedAt(one)]
    return first === second ? 0 : first - second
  })

/** Joins the player's game of each week with what the reply says of the game itself. */
export const populatedQorGames = ({
  player: { qorGames: held = {} },
  qorGames,
}: {
  readonly player: Pick<VuzazadPlayer, 'qorGames'>
  readonly qorGames: ReplyRecord
}): NonNullable<VuzazadPlayer['qorGames']> => ({
  ...held,
  ...shapeMap(held.week, (weeks) =>
    shapeMap(weeks, (entry) => ({ ...entry, ...recordAt(qorGames, String(entry.qorGameId)) })),
  ),
  week: null,
})

const gamesOfSeasons = (seasons: ReplyRecord) => shapeMap(seasons, (weeks) => weeks)

interface DetailsReply {
  readonly leagueId?: string | undefined
  readonly previousPlayers: Players | null | undefined
  readonly response: unknown
  /** The league's own account of the same players, where it was asked for. */
  readonly leaguePlayerDetailsResponse?: unknown
  readonly week?: number | string | null | undefined
}

/** The players of any reply that carries them, each laid over what was known of him. */
export const reduceGetPlayerDetails = ({
  leagueId,
  leaguePlayerDetailsResponse,
  previousPlayers,
  response,
  week,
}: DetailsReply): { readonly players: Players; readonly playerId: string | undefined } => {
  const game = getCurrentSeasonOrFirstGame(response)
  const league = leaguePlayerDetailsResponse
    ? getCurrentSeasonOrFirstGame(leaguePlayerDetailsResponse)
    : game
  const news = recordAt(game, 'news')
  const qorGames = recordAt(response, 'qorGames')

  const shapePlayer = (reply: ReplyRecord, playerId: string): VuzazadPlayer => {
    const held = previousPlayers?.[playerId] ?? {}
    const inLeague = leagueId
      ? valueAt(league, 'leagues', leagueId, 'players', playerId)
      : undefined
    const ofLeague = isRecord(inLeague) ? inLeague : {}
    const withLeague = (member: 'ranks' | 'stats') =>
      mergeDeep(recordAt(reply, member), recordAt(ofLeague, member))
    const sent = {
      ...reply,
      ...ofLeague,
      ...(isRecord(inLeague) && { waiverEndDate: waiverEndOf(inLeague) }),
      ranks: withLeague('ranks'),
      stats: withLeague('stats'),
    }
    const owner =
      leagueId && week && isRecord(inLeague)
        ? { vuzazadTeam: { [leagueId]: { [week]: ownerOf(ofLeague) } } }
        : {}
    const player = mergeDeep<VuzazadPlayer>(held, { ...shapeRecord(PLAYER, sent), ...owner })
    const games = { ...held.qorGames, ...shapeMap(reply.qorGames, gamesOfSeasons) }
    return keepUnchanged(held, {
      ...player,
      news: poulatedNews({ news, player: { news: reply.news ?? held.news } }),
      knqNews: populatedKNQNews(player),
      qorGames: populatedQorGames({ player: { qorGames: games }, qorGames }),
    })
  }

  const sentPlayers = valueAt(game, 'players')
  return {
    players: shapeMap(sentPlayers, shapePlayer),
    playerId: recordsOf(sentPlayers)[0]?.[0],
  }
}
