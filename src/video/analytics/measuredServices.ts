import type { MeasuringName } from '@/platform/services/playbackMeasuring'
import type { Data } from '../engines/engine'
import type { VideoAnalytics } from './videoAnalytics'

/** Describes the viewer; `analytics` has only the services that they allow. */
export interface Viewer {
  readonly analytics: VideoAnalytics
  /** For developers: marks what is measured as a test. */
  readonly debug?: boolean | undefined
  readonly deviceId?: string | undefined
}

/** What a service gets: details about the video, and the account that it is counted for. */
export interface Measured {
  readonly about: Data
  readonly account?: Data
}

/**
 * The services that measure a video. One is missing if the viewer hasn't allowed it, or if it
 * doesn't measure such videos.
 */
export type MeasuredServices = { readonly [Name in MeasuringName]?: Measured | undefined }
