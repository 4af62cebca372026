import { CONFIG_KEYS } from '@/auth/configKeys'
import type { ChannelChangerCard } from '../channelChangerCard'
import type { CardSources } from './cardSources'
import { getGameCards } from './gameCards'
import { alternateNetworks, byNetwork } from './networkOrder'
import {
  getBrivioCard,
  getDigitalVuzazadShowCards,
  getPostgameShowCards,
  getPregameShowCards,
  getQorNetworkCard,
  getSpecialEventCards,
} from './showCards'

export const isStarted = ({ startTime }: ChannelChangerCard, now: number) => startTime <= now

/** The cards in the order of the channel changer. */
export const getChannelChangerCards = (sources: CardSources): ChannelChangerCard[] => {
  const { configState, now } = sources
  const isAlternate = alternateNetworks({ configState, key: CONFIG_KEYS.ALT_STREAMS_NETWORKS })
  const inOrder = byNetwork({ configState, key: CONFIG_KEYS.ALT_STREAM_ORDER })
  const withPrimaryStream = (cards: readonly ChannelChangerCard[]) =>
    cards.filter(({ video }) => !isAlternate(video))
  const withAlternateStream = (cards: readonly ChannelChangerCard[]) =>
    cards
      .filter(({ video }) => isAlternate(video))
      .sort((one, other) => inOrder(one.video, other.video))

  const games = getGameCards(sources)
  const network = getQorNetworkCard(sources)
  const pregame = getPregameShowCards(sources)
  const postgame = getPostgameShowCards(sources)
  // Games come before the QOR Network as soon as a game has started.
  const haveGamesStarted = games.some((game) => isStarted(game, now))
  return [
    ...getSpecialEventCards(sources),
    ...getDigitalVuzazadShowCards(sources),
    ...getBrivioCard(sources),
    ...withPrimaryStream(pregame),
    ...(haveGamesStarted ? [...games, ...network] : [...network, ...games]),
    ...withPrimaryStream(postgame),
    ...withAlternateStream(pregame),
    ...withAlternateStream(postgame),
  ]
}

const SHOWS = [
  'digitalShow',
  'brivio',
  'pregameshow',
  'postgameshow',
  'qorNetwork',
  'specialEvent',
] as const

/** Whether the card is a game in play with a main stream. */
const isGameOn = (card: ChannelChangerCard, now: number) =>
  card.cardType === 'game' && Boolean(card.video) && isStarted(card, now) && !card.postgame

/** The card that plays if the user has chosen nothing: a game in play, otherwise a show. */
export const getAutoplay = (cards: readonly ChannelChangerCard[], now: number) => {
  const game = cards.find((card) => isGameOn(card, now))
  const show = SHOWS.map((type) => cards.find(({ cardType }) => cardType === type)).find(Boolean)
  return (game ?? show)?.id
}
