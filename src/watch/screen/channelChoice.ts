import type { LiveStream } from '@/domain/liveVideo/types'
import { MINUTE } from '@/util/durations'
import { getAutoplay, isStarted } from '../cards/channelChanger'
import type { ChannelChangerCard } from '../channelChangerCard'

/** What the user watches; a stream is named only where a game has several. */
export interface Choice {
  readonly cardId?: string | undefined
  /** Whose next show follows this one. */
  readonly network?: string | undefined
  /** When a game has ended and led here, in epoch milliseconds. */
  readonly movedOnAt?: number
  readonly streamId?: string | undefined
}

export const choiceOf = (card: ChannelChangerCard | undefined, streamId?: string): Choice => ({
  cardId: card?.id,
  network: card?.video?.hostNetwork,
  streamId,
})

/** What plays when the user hasn't chosen anything. */
export const chooseByItself = (cards: readonly ChannelChangerCard[], now: number) => {
  const id = getAutoplay(cards, now)
  return choiceOf(cards.find((card) => card.id === id))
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
  if (card) return choiceOf(card)
  return cards
    .flatMap((candidate) => streamsOf(candidate).map((stream) => ({ candidate, stream })))
    .filter(({ stream }) => stream.mcpPlaybackId === asked)
    .map(({ candidate, stream }) => choiceOf(candidate, stream.mcpObjectId))[0]
}

type CardType = ChannelChangerCard['cardType']

const LEADS_TO_A_GAME: readonly (CardType | undefined)[] = ['game', 'pregameshow']
const NEVER_ENDS: readonly (CardType | undefined)[] = ['brivio', 'qorNetwork']

/**
 * Where to go on when what one watches has ended, or its card has gone. A game leads to its
 * network's next game, to any other, to a show; a show to the next one of its channel, else to what
 * plays by itself.
 */
export const chooseNext = (
  cards: readonly ChannelChangerCard[],
  choice: Choice,
  now: number,
): Choice => {
  const ended = cardOf(cards, choice)
  if (NEVER_ENDS.includes(ended?.cardType)) return choice
  const others = cards.filter((card) => card !== ended && card.video && isStarted(card, now))
  const isOfNetwork = ({ video }: ChannelChangerCard) =>
    choice.network !== undefined && video?.hostNetwork === choice.network
  if (!LEADS_TO_A_GAME.includes(ended?.cardType)) {
    const next = others.find(isOfNetwork)
    return next ? choiceOf(next) : chooseByItself(others, now)
  }
  const games = others.filter(({ cardType }) => cardType === 'game')
  return { ...choiceOf(games.find(isOfNetwork) ?? games[0] ?? others[0]), movedOnAt: now }
}

/** A game that has ended may still be talked about. */
export const isOver = (card: ChannelChangerCard | undefined) =>
  card?.cardType === 'game' && card.postgame

/** So old the scores may be when a game ends. */
const SCORES_LATE_BY = 2 * MINUTE

/** Whether the game to which another has just led turns out to be over, too. */
export const isOverToo = (cards: readonly ChannelChangerCard[], choice: Choice, now: number) => {
  const { movedOnAt = 0 } = choice
  return isOver(cardOf(cards, choice)) && now - movedOnAt < SCORES_LATE_BY
}
