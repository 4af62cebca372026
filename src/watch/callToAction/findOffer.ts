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
  /** By what the watch screen finds it: a game's id, a show's playback id or a channel's card. */
  readonly streamId: string
  readonly streamType: 'game' | 'digitalShow' | 'pregameshow' | 'postgameshow' | 'brivio'
}

export interface Wishes {
  /** Nothing but this game is offered, also when nobody plays, and the whip-around channel. */
  readonly qorGameId?: string | undefined
  /** Whether the whip-around channel will do when there is nothing else. */
  readonly showBrivio?: boolean | undefined
}

/** The game's own backend numbers the games in its way, so their clubs tell which one is meant. */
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

/** The shows that are offered, the most wanted first. */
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

/** A game that is played, else a show, else the whip-around channel; null when nothing is on. */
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
