import type { ImageProps } from '@/components/image/Image'
import type { LiveStream } from '@/domain/liveVideo/types'
import type { ScheduleGame } from '@/domain/qor/displaySchedule'
import type { WeekGameTeam } from '@/domain/qor/types'

interface AnyCard {
  /** "game-<gameId>", "<mcpObjectId>-<mcpPlaybackId>" of a show, or a channel's own id. */
  readonly id: string
  /** From when on it can be watched, in epoch milliseconds; 0 for a channel that is always on. */
  readonly startTime: number
  /** What a press on it plays. */
  readonly video?: LiveStream | undefined
}

/** A show or a channel to watch. */
export interface ShowCard extends AnyCard {
  readonly cardType:
    | 'specialEvent'
    | 'digitalShow'
    | 'pregameshow'
    | 'postgameshow'
    | 'brivio'
    | 'qorNetwork'
  /** An address, or a picture of the app's own. */
  readonly image: NonNullable<ImageProps['source']> | string
  readonly video: LiveStream
}

type GameSide = WeekGameTeam & ScheduleGame['awayTeam']

/** A game of the week that has a stream; without a `video` it has alternate ones only. */
export interface GameToWatch extends AnyCard, Omit<ScheduleGame, 'awayTeam' | 'homeTeam'> {
  readonly cardType: 'game'
  readonly awayTeam: GameSide
  readonly homeTeam: GameSide
  /** Other presentations of the game, in their order. */
  readonly altStreams: readonly LiveStream[]
}

/** One card of the channel changer. */
export type ChannelChangerCard = GameToWatch | ShowCard
