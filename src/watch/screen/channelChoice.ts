import type { LiveStream } from '@/domain/liveVideo/types'
import { MINUTE } from '@/util/durations'
import { isStarted } from '../cards/channelChanger'
import type { ChannelChangerCard } from '../channelChangerCard'

/** What the user watches; a stream is named only where a game has several. */
export interface Choice {
  readonly cardId?: string | undefined
  /** When a game has ended and led here, in epoch milliseconds. */
  readonly movedOnAt?: number
  readonly streamId?: string | undefined
}

/** All that a card can play, the usual stream of a game first. */
export const streamsOf = (card: ChannelChangerCard): readonly LiveStream[] => {
  if (card.cardType !== 'game') return [card.video]
  return card.video ? [card.video, ...card.altStreams] : card.altStreams
}

const cardOf = (cards: readonly ChannelChangerCard[], { cardId }: Choice) =>
  cards.find(({ id }) => id === cardId)

/** The card that is watched and its stream; neither, once its card has gone. */
export const findChosen = (cards: readonly ChannelChangerCard[], choice: Choice) => {
  const card = cardOf(cards, choice)
  const streams = card ? streamsOf(card) : []
  const { streamId } = choice
  const named = streamId && streams.find(({ mcpObjectId }) => mcpObjectId === streamId)
  return { card, stream: named || streams[0] }
}

/** What another screen or a link asks for: by a card's id, its game's or what a player plays. */
export const findAsked = (
  cards: readonly ChannelChangerCard[],
  asked: string,
): Choice | undefined => {
  if (!asked) return undefined
  const isOfCard = (card: ChannelChangerCard) =>
    card.id === asked || (card.cardType === 'game' && card.gameId === asked)
  const card = cards.find(isOfCard)
  if (card) return { cardId: card.id }
  return cards
    .flatMap((candidate) => streamsOf(candidate).map((stream) => ({ candidate, stream })))
    .filter(({ stream }) => stream.mcpPlaybackId === asked)
    .map(({ candidate, stream }) => ({ cardId: candidate.id, streamId: stream.mcpObjectId }))[0]
}

const ENDS_WITH_ITS_GAME: readonly ChannelChangerCard['cardType'][] = ['game', 'pregameshow']

/** Where to go on when a game has ended: to the network's next game, to any other, to a show. */
export const chooseAfterGame = (
  cards: readonly ChannelChangerCard[],
  choice: Choice,
  now: number,
): Choice => {
  const ended = cardOf(cards, choice)
  if (!ended || !ENDS_WITH_ITS_GAME.includes(ended.cardType)) return choice
  const others = cards.filter((card) => card !== ended && card.video && isStarted(card, now))
  const games = others.filter(({ cardType }) => cardType === 'game')
  const ofNetwork = games.find(({ video }) => video?.hostNetwork === ended.video?.hostNetwork)
  return { cardId: (ofNetwork ?? games[0] ?? others[0])?.id, movedOnAt: now }
}

/** So old the scores may be when a game ends. */
const SCORES_LATE_BY = 2 * MINUTE

/** Whether the game to which another has just led turns out to be over, too. */
export const isOverToo = (cards: readonly ChannelChangerCard[], choice: Choice, now: number) => {
  const card = cardOf(cards, choice)
  const { movedOnAt = 0 } = choice
  return card?.cardType === 'game' && card.postgame && now - movedOnAt < SCORES_LATE_BY
}
