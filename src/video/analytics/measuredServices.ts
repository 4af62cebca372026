import type { MeasuringName } from '@/platform/services/playbackMeasuring'
import type { Data } from '../engines/engine'
import type { VideoAnalytics } from './videoAnalytics'

/** Who watches, and who may measure it. */
export interface Viewer {
  readonly analytics: VideoAnalytics
  readonly deviceId?: string | undefined
}

/** What a service is told of a video, and of whose player that is. */
export interface Measured {
  readonly about: Data
  readonly account?: Data
}

/** The services that measure a video; a missing one may not, or has no business with it. */
export type MeasuredServices = { readonly [Name in MeasuringName]?: Measured | undefined }
