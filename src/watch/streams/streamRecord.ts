import type { LiveStream } from '@/domain/liveVideo/types'

/** A date text from the live-stream service, or epoch ms. */
type Moment = number | string

/** A live stream with extra fields for a tile that plays it. */
export interface StreamRecord extends Omit<LiveStream, 'endTime' | 'startTime'> {
  readonly startTime?: Moment | undefined
  readonly endTime?: Moment | undefined
  readonly preGame?: boolean
  readonly postGame?: boolean
  /** True for the Brivio channel. */
  readonly brivio?: boolean
  /** True for an alternate presentation of a game. */
  readonly altStream?: boolean
  readonly pavixContentId?: string
  readonly mediaObjectId?: string
  /** All networks, joined by commas. */
  readonly network?: string
  readonly extraThumbnailUrl?: string | undefined
  readonly thumbnailUrl?: string | undefined
}
