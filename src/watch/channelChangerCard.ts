import type { ImageProps } from '@/components/image/Image'
import type { LiveStream } from '@/domain/liveVideo/types'
import type { ScheduleGame } from '@/domain/qor/displaySchedule'
import type { WeekGameTeam } from '@/domain/qor/types'

interface AnyCard {
  /**
   * "game-<gameId>", "<mcpObjectId>-<mcpPlaybackId>" for a show, or a channel's id in
   * `cards/cardIds.ts`.
   */
  readonly id: string
  /** Start in epoch ms; 0 for a channel that is always live. */
  readonly startTime: number
  /** The main stream. */
  readonly video?: LiveStream | undefined
}

export interface ShowCard extends AnyCard {
  readonly cardType:
    | 'specialEvent'
    | 'digitalShow'
    | 'pregameshow'
    | 'postgameshow'
    | 'brivio'
    | 'qorNetwork'
  /** A picture's address, or one of the app's own pictures. */
  readonly image: NonNullable<ImageProps['source']> | string
  readonly video: LiveStream
}

type GameSide = WeekGameTeam & ScheduleGame['awayTeam']

/** A game with a stream. Without `video` it has only alternate streams. */
export interface GameToWatch extends AnyCard, Omit<ScheduleGame, 'awayTeam' | 'homeTeam'> {
  readonly cardType: 'game'
  readonly awayTeam: GameSide
  readonly homeTeam: GameSide
  /** The game's other streams, such as alternate presentations, sorted by network. */
  readonly altStreams: readonly LiveStream[]
}

export type ChannelChangerCard = GameToWatch | ShowCard
