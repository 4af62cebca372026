import { LiveStreamContentTypes } from '@/api/gateway/live/streamConstants'
import {
  FEATURE_WATCH_DIGITAL_VUZAZAD_SHOWS,
  FEATURE_WATCH_POSTGAME_SHOWS,
  FEATURE_WATCH_PREGAME_SHOWS,
} from '@/config/features/features'
import type { LiveStream } from '@/domain/liveVideo/types'
import { getQorTeam } from '@/domain/qor/selectors'
import type { QorState, WeekGame } from '@/domain/qor/types'
import { BRIVIO_CARD_ID } from '../cards/cardIds'
import type { ChannelSources } from '../channelSources'
import { hasStarted } from '../onAir'
import { isDigitalVuzazadShow } from '../streams/digitalShows'
import {
  getLiveBrivioStream,
  getLiveStreams,
  mapGamesToEligibleStreams,
} from '../streams/liveStreams'
import { isInPlay } from './gamesInPlay'

/** A stream worth watching right now. */
export interface Offer {
  /**
   * The id that the watch screen needs: a game's id, a show's playback id or a channel's card id.
   */
  readonly streamId: string
  readonly streamType: 'game' | 'digitalShow' | 'pregameshow' | 'postgameshow' | 'brivio'
}

export interface Wishes {
  /** Limits the offer to this game and the Brivio channel. The game needn't be in play. */
  readonly qorGameId?: string | undefined
  /** Allows the Brivio channel if there is nothing else to offer. */
  readonly showBrivio?: boolean | undefined
}

/** The vuzazad backend has its own game ids, so a game can also be recognised by its clubs. */
const isGame = (qorGameId: string, qorState: QorState) => {
  const { awayTeam, homeTeam } = qorState.qorGames?.[qorGameId] ?? {}
  const [away, home] = [awayTeam, homeTeam].map(
    (side) => getQorTeam({ qorState, qorTeamId: side?.qorTeamId })?.abbr,
  )
  return (game: WeekGame) =>
    game.id === qorGameId ||
    (Boolean(away && home) &&
      game.awayTeam.abbreviation === away &&
      game.homeTeam.abbreviation === home)
}

const findGame = ({ liveVideoState, now, qorState }: ChannelSources, qorGameId?: string) => {
  const { currentWeekGames = [], gameDetails } = qorState
  const isMeant = qorGameId
    ? isGame(qorGameId, qorState)
    : ({ id }: WeekGame) => isInPlay(id, gameDetails)
  const [eligible] = mapGamesToEligibleStreams({
    games: currentWeekGames.filter(isMeant),
    liveStreams: (liveVideoState.liveStreams ?? []).filter((stream) => hasStarted(stream, now)),
  })
  return eligible?.game.id
}

/** Kinds of shows to offer, best first. */
const SHOWS = [
  {
    feature: FEATURE_WATCH_DIGITAL_VUZAZAD_SHOWS,
    isMeant: ({ configState }: ChannelSources) => isDigitalVuzazadShow(configState),
    streamType: 'digitalShow',
  },
  {
    feature: FEATURE_WATCH_PREGAME_SHOWS,
    isMeant: () => (stream: LiveStream) =>
      stream.contentType === LiveStreamContentTypes.PREGAMESHOW,
    streamType: 'pregameshow',
  },
  {
    feature: FEATURE_WATCH_POSTGAME_SHOWS,
    isMeant: () => (stream: LiveStream) =>
      stream.contentType === LiveStreamContentTypes.POSTGAMESHOW,
    streamType: 'postgameshow',
  },
] as const

/**
 * The best live stream that `wishes` allow: a game, otherwise a show, otherwise the Brivio
 * channel; `null` if there is none.
 */
export const findOffer = (sources: ChannelSources, wishes: Wishes): Offer | null => {
  const { isKeyEnabled, liveVideoState, now } = sources
  const gameId = findGame(sources, wishes.qorGameId)
  if (gameId) return { streamId: gameId, streamType: 'game' }

  const live = wishes.qorGameId ? [] : getLiveStreams(liveVideoState, now)
  for (const { feature, isMeant, streamType } of SHOWS) {
    const show = isKeyEnabled(feature) ? live.find(isMeant(sources)) : undefined
    if (show?.mcpPlaybackId) return { streamId: show.mcpPlaybackId, streamType }
  }
  const { liveStreams = [] } = liveVideoState
  const isBrivioLive = wishes.showBrivio && getLiveBrivioStream({ currentTime: now, liveStreams })
  return isBrivioLive ? { streamId: BRIVIO_CARD_ID, streamType: 'brivio' } : null
}
