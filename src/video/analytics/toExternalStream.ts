/*
 * Maps a stream's properties to the field names that Adobe gets for `AnvatoEngine`, filling in
 * defaults on the way.
 */
import { getMediaFileExtension } from '@/platform/video/mediaFile'
import type { Data } from '../engines/engine'

export interface ExternalStream {
  readonly customMetadata?: Data | undefined
  readonly durationSecs?: number | null | undefined
  /** Default: "hls". An address with the extension "mpd" overrides it. */
  readonly format?: string | undefined
  readonly id?: string | null | undefined
  readonly live?: boolean | undefined
  readonly title?: unknown
  readonly uploadId?: unknown
  readonly url: string
}

/** Describes a stream in `AnvatoEngine` to Adobe. */
export const toExternalStream = (stream: ExternalStream): Data => {
  const { customMetadata = {}, durationSecs, format = 'hls', live = false, url } = stream
  // The address wins over `format`: the extension "MPD" gives "mpd" even if `format` is "hls".
  const isManifest = getMediaFileExtension(url).toLowerCase() === 'mpd'
  // `isClip` is `true` or `undefined`, never `false`, and a `durationSecs` of `null` becomes
  // `undefined`.
  return {
    duration: durationSecs ?? undefined,
    video_format: isManifest ? 'mpd' : format,
    videoJson: customMetadata,
    url,
    episode_id: stream.id,
    isVod: !live,
    isClip: live ? undefined : true,
    def_title: stream.title,
    upload_id: stream.uploadId,
  }
}
