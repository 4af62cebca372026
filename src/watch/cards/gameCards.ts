/*
 * Builds the channel changer's game cards by joining two sources: the games of the week and the
 * live streams, matched by game id. It first settles which games may be shown, falling back to
 * games derived from the streams themselves, then groups the streams by game and makes one card
 * per group that has such a game. A game without a stream gets no card, and neither does a stream
 * without a game.
 */
import { LiveStreamContentTypes } from '@/api/gateway/live/streamConstants'
import { CONFIG_KEYS } from '@/auth/configKeys'
import type { LiveStream } from '@/domain/liveVideo/types'
import { toScheduleGame } from '@/domain/qor/displaySchedule'
import type { WeekGame } from '@/domain/qor/types'
import { parseDate } from '@/util/dates'
import { groupBy } from '@/util/values'
import { BroadcastAiringType } from '@/video/broadcast'
import type { GameToWatch } from '../channelChangerCard'
import { airingOf } from '../onAir'
import { asPlayed } from './asPlayed'
import type { CardSources } from './cardSources'
import { alternateNetworks, byNetwork } from './networkOrder'

/**
 * `gamesToShow` compares this id with `selectedCardId`, so the selection only holds while both use
 * the same format.
 */
export const gameCardId = (gameId: string) => `game-${gameId}`

/** Games built from the live streams, for when the week's list has no game to show. */
const gamesOfStreams = ({ liveVideoState, now, qorState }: CardSources) => {
  const { teamRecords = [] } = qorState
  // Undefined for an unknown team, which makes the loop below skip the stream.
  const clubOf = (teamId: string | undefined) => {
    const record = teamRecords.find((candidate) => candidate.teamId === teamId)
    return (
      record && { abbreviation: record.abbreviation, id: record.teamId, nickName: record.nickName }
    )
  }
  // Keyed by game id, so several streams of one game yield a single game.
  const games = new Map<string, WeekGame>()
  for (const stream of liveVideoState.liveStreams ?? []) {
    // A stream that ends exactly now counts as over.
    if (airingOf(stream).end <= now) continue
    const { awayTeamId, broadcastAiringType, contentType, gameId, homeTeamId, startTime } = stream
    const isLiveGame =
      broadcastAiringType === BroadcastAiringType.LIVE &&
      contentType === LiveStreamContentTypes.GAME
    const [awayTeam, homeTeam] = [clubOf(awayTeamId), clubOf(homeTeamId)]
    if (!gameId || !isLiveGame || !awayTeam || !homeTeam) continue
    const gameTime = parseDate(startTime)?.toISOString()
    games.set(gameId, { awayTeam, gameTime, homeTeam, id: gameId, networkChannels: [], week: {} })
  }
  return [...games.values()]
}

/** Leaves out games that are over, except the selected one. */
const gamesToShow = (sources: CardSources) => {
  const { qorState, selectedCardId } = sources
  const isShown = (game: WeekGame) =>
    gameCardId(game.id) === selectedCardId || !toScheduleGame(game, qorState).postgame
  // The list is empty both when the week has no games and when all are over. A selected game that
  // is over keeps it filled, so the streams aren't consulted then.
  const listed = (qorState.currentWeekGames ?? []).filter(isShown)
  return listed.length ? listed : gamesOfStreams(sources).filter(isShown)
}

/**
 * A game without a readable date gets 0 and sorts first.
 */
const kickoffOf = ({ gameDateAndTime }: GameToWatch) => parseDate(gameDateAndTime)?.getTime() ?? 0

/** Cards of the games that have a stream, sorted by kickoff. */
export const getGameCards = (sources: CardSources) => {
  const { configState, liveVideoState, qorState } = sources
  const isAlternate = alternateNetworks({ configState, key: CONFIG_KEYS.ALT_STREAMS_NETWORKS })
  const inOrder = byNetwork({ configState, key: CONFIG_KEYS.ALT_STREAM_ORDER })
  const games = gamesToShow(sources)

  const toCard = (game: WeekGame, streams: readonly LiveStream[]): GameToWatch => {
    const schedule = toScheduleGame(game, qorState)
    // Undefined if all streams are on alternate networks. The card still appears, but
    // `getAutoplay` passes over it.
    const video = streams.find((stream) => !isAlternate(stream))
    // Without any finite start, `Math.min()` gives `Infinity`, so the game never counts as
    // started.
    const starts = streams.map((stream) => airingOf(stream).start).filter(Number.isFinite)
    return {
      ...schedule,
      altStreams: streams.filter((stream) => stream !== video).sort(inOrder),
      awayTeam: { ...game.awayTeam, ...schedule.awayTeam },
      cardType: 'game',
      homeTeam: { ...game.homeTeam, ...schedule.homeTeam },
      id: gameCardId(game.id),
      startTime: Math.min(...starts),
      video,
    }
  }

  // Streams are converted before grouping, so that `video` and `altStreams` both carry the
  // player's `mcpID`.
  const streamsOfGames = groupBy(
    (liveVideoState.liveStreams ?? []).map(asPlayed),
    ({ gameId }) => gameId,
  )
  return [...streamsOfGames]
    .flatMap(([gameId, streams]) => {
      // Streams without a `gameId`, such as shows, find no game here and drop out.
      const game = games.find(({ id }) => id === gameId)
      return game ? [toCard(game, streams)] : []
    })
    .sort((one, other) => kickoffOf(one) - kickoffOf(other))
}
