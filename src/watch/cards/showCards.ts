/*
 * Builds the cards for everything on the watch screen that isn't a game. Most kinds share one
 * path: `showsOfKind` picks the streams that are on air or selected, and `toCard` turns each into
 * a card. The Brivio channel and the QOR Network differ, with at most one card each and a fixed
 * id. Several kinds depend on a feature key and give an empty list without it, so callers can
 * spread the results without checks.
 */
import { LiveStreamContentTypes } from '@/api/gateway/live/streamConstants'
import { CONFIG_KEYS } from '@/auth/configKeys'
import {
  FEATURE_WATCH_BRIVIO,
  FEATURE_WATCH_DIGITAL_VUZAZAD_SHOWS,
  FEATURE_WATCH_POSTGAME_SHOWS,
  FEATURE_WATCH_PREGAME_SHOWS,
} from '@/config/features/features'
import type { LiveStream } from '@/domain/liveVideo/types'
import { BROADCAST } from '@/video/broadcast'
import type { ShowCard } from '../channelChangerCard'
import { airingOf, isOnAir } from '../onAir'
import { isDigitalVuzazadShow } from '../streams/digitalShows'
import { getLiveBrivioStream } from '../streams/liveStreams'
import { asPlayed } from './asPlayed'
import { BRIVIO_CARD_ID, QOR_NETWORK_CARD_ID } from './cardIds'
import type { CardSources } from './cardSources'
import { byNetwork } from './networkOrder'

/**
 * The bundler resolves these images at build time, so each path has to be a literal string.
 */
const LEAGUE_LOGO = require('../../../assets/images/watch-league.png')
const NETWORK_LOGO = require('../../../assets/images/watch-network.png')
const BRIVIO_LOGO = require('../../../assets/images/watch-brivio.png')

/**
 * Has to stay the same between loads, since a selected show is found again by comparing this id
 * with `selectedCardId`.
 */
const showCardId = ({ mcpObjectId, mcpPlaybackId }: LiveStream) => `${mcpObjectId}-${mcpPlaybackId}`

/**
 * Takes the kind first, so that the result can go straight into `map`. An empty `preferredImage`
 * also falls back to the logo, because of `||`.
 */
const toCard =
  (cardType: ShowCard['cardType']) =>
  (stream: LiveStream): ShowCard => ({
    cardType,
    id: showCardId(stream),
    image: stream.preferredImage || LEAGUE_LOGO,
    startTime: airingOf(stream).start,
    video: asPlayed(stream),
  })

/** The live shows of a kind, and the selected one for as long as the service lists it. */
const showsOfKind = (
  isOfKind: (stream: LiveStream) => boolean,
  { liveVideoState, now, selectedCardId }: CardSources,
) =>
  (liveVideoState.liveStreams ?? []).filter(
    (stream) => isOfKind(stream) && (isOnAir(stream, now) || showCardId(stream) === selectedCardId),
  )

/**
 * The feature key comes first: without it, even a selected show disappears.
 */
export const getDigitalVuzazadShowCards = (sources: CardSources) =>
  sources.isKeyEnabled(FEATURE_WATCH_DIGITAL_VUZAZAD_SHOWS)
    ? showsOfKind(isDigitalVuzazadShow(sources.configState), sources).map(toCard('digitalShow'))
    : []

const { PREMIUMSPECIALEVENT, SPECIALEVENT } = LiveStreamContentTypes

/** Some special events cost extra. */
const isSpecialEvent = ({ contentType }: LiveStream) =>
  contentType === SPECIALEVENT || contentType === PREMIUMSPECIALEVENT

/** Live events other than games, such as the draft. */
export const getSpecialEventCards = (sources: CardSources) =>
  showsOfKind(isSpecialEvent, sources).map(toCard('specialEvent'))

/** Leaves out the QOR Network, which has its own card. */
const isAroundGames =
  (kind: string) =>
  ({ contentType, title }: LiveStream) =>
    contentType === kind && title !== BROADCAST.QOR_NETWORK.NAME

/**
 * Sorting in place is fine here, as `showsOfKind` returns a new array and the list in the store
 * keeps its order.
 */
export const getPregameShowCards = (sources: CardSources) => {
  const { configState, isKeyEnabled } = sources
  if (!isKeyEnabled(FEATURE_WATCH_PREGAME_SHOWS)) return []
  return showsOfKind(isAroundGames(LiveStreamContentTypes.PREGAMESHOW), sources)
    .sort(byNetwork({ configState, key: CONFIG_KEYS.PREGAME_SHOWS_ORDER }))
    .map(toCard('pregameshow'))
}

/**
 * Unlike pregame shows, these stay in the order of the live streams.
 */
export const getPostgameShowCards = (sources: CardSources) =>
  sources.isKeyEnabled(FEATURE_WATCH_POSTGAME_SHOWS)
    ? showsOfKind(isAroundGames(LiveStreamContentTypes.POSTGAMESHOW), sources).map(
        toCard('postgameshow'),
      )
    : []

/**
 * The fixed id keeps the card selected when one airing follows another. `id` and `image` come
 * after the spread because they must replace the values from `toCard`.
 */
export const getBrivioCard = ({ isKeyEnabled, liveVideoState, now }: CardSources) => {
  if (!isKeyEnabled(FEATURE_WATCH_BRIVIO)) return []
  const { liveStreams = [] } = liveVideoState
  const live = getLiveBrivioStream({ currentTime: now, liveStreams })
  return live ? [{ ...toCard('brivio')(live.stream), id: BRIVIO_CARD_ID, image: BRIVIO_LOGO }] : []
}

/** The QOR Network, which is always live. */
export const getQorNetworkCard = ({ liveVideoState }: CardSources): ShowCard[] => {
  // Found by the title that `filterNetworkSchedule` gives to the network's current show.
  const video = liveVideoState.liveStreams?.find(
    ({ title }) => title === BROADCAST.QOR_NETWORK.NAME,
  )
  if (!video) return []
  // `as const` keeps the literal types, without which `cardType` would widen to `string` and not
  // fit `ShowCard`.
  const [cardType, id] = ['qorNetwork', QOR_NETWORK_CARD_ID] as const
  // The start time 0 makes the card count as started at any time. The stream skips `asPlayed`,
  // which would replace the `mcpID` that was set from `mcpObjectId` with the playback id.
  return [{ cardType, id, image: NETWORK_LOGO, startTime: 0, video }]
}
