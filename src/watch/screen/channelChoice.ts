import type { LiveStream } from '@/domain/liveVideo/types'
import { MINUTE } from '@/util/durations'
import { getAutoplay, isStarted } from '../cards/channelChanger'
import type { ChannelChangerCard } from '../channelChangerCard'

/** The card that the user watches. Without `streamId`, its first stream plays. */
export interface Choice {
  readonly cardId?: string | undefined
  /** The host network, by which `chooseNext` finds what follows this card. */
  readonly network?: string | undefined
  /** When this card was chosen to follow a game or a pregame show, in epoch ms. */
  readonly movedOnAt?: number
  readonly streamId?: string | undefined
}

export const choiceOf = (card: ChannelChangerCard | undefined, streamId?: string): Choice => ({
  cardId: card?.id,
  network: card?.video?.hostNetwork,
  streamId,
})

/** The default choice. */
export const chooseByItself = (cards: readonly ChannelChangerCard[], now: number) => {
  const id = getAutoplay(cards, now)
  return choiceOf(cards.find((card) => card.id === id))
}

/** A card's streams, with a game's main stream first. */
export const streamsOf = (card: ChannelChangerCard): readonly LiveStream[] => {
  if (card.cardType !== 'game') return [card.video]
  return card.video ? [card.video, ...card.altStreams] : card.altStreams
}

const cardOf = (cards: readonly ChannelChangerCard[], { cardId }: Choice) =>
  cards.find(({ id }) => id === cardId)

/** The chosen card and its stream; both are `undefined` if the card has gone. */
export const findChosen = (cards: readonly ChannelChangerCard[], choice: Choice) => {
  const card = cardOf(cards, choice)
  const streams = card ? streamsOf(card) : []
  const { streamId } = choice
  const named = streamId && streams.find(({ mcpObjectId }) => mcpObjectId === streamId)
  return { card, stream: named || streams[0] }
}

const findStream = (
  cards: readonly ChannelChangerCard[],
  isWanted: (stream: LiveStream) => boolean,
): Choice | undefined =>
  cards
    .flatMap((card) => streamsOf(card).map((stream) => ({ card, stream })))
    .filter(({ stream }) => isWanted(stream))
    .map(({ card, stream }) => choiceOf(card, stream.mcpObjectId))[0]

/**
 * Finds the card for an id from another screen or a link: a card's id, a game's id or a playback
 * id.
 */
export const findAsked = (
  cards: readonly ChannelChangerCard[],
  asked: string,
): Choice | undefined => {
  if (!asked) return undefined
  const isOfCard = (card: ChannelChangerCard) =>
    card.id === asked || (card.cardType === 'game' && card.gameId === asked)
  const card = cards.find(isOfCard)
  if (card) return choiceOf(card)
  return findStream(cards, ({ mcpPlaybackId }) => mcpPlaybackId === asked)
}

/** Finds the card of a video that is already playing, by its `mcpObjectId`. */
export const findPlaying = (
  cards: readonly ChannelChangerCard[],
  playingId: string,
): Choice | undefined =>
  playingId ? findStream(cards, ({ mcpObjectId }) => mcpObjectId === playingId) : undefined

type CardType = ChannelChangerCard['cardType']

const LEADS_TO_A_GAME: readonly (CardType | undefined)[] = ['game', 'pregameshow']
const NEVER_ENDS: readonly (CardType | undefined)[] = ['brivio', 'qorNetwork']

/**
 * What plays after a game or a pregame show: its network's next game, any other game or a show.
 * After other shows, or if the card has gone: another card of the same network, or the default
 * choice.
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

/** Whether the card's game has ended. Its stream may continue after that. */
export const isOver = (card: ChannelChangerCard | undefined) =>
  card?.cardType === 'game' && card.postgame

/** Scores may arrive this late. */
const SCORES_LATE_BY = 2 * MINUTE

/**
 * Whether the game that was chosen to follow another one is over as well. Because scores are late,
 * it can still look live when it is chosen.
 */
export const isOverToo = (cards: readonly ChannelChangerCard[], choice: Choice, now: number) => {
  const { movedOnAt = 0 } = choice
  return isOver(cardOf(cards, choice)) && now - movedOnAt < SCORES_LATE_BY
}
