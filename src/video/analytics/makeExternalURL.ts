/*
 * Turns a stream into the field names of the native player's services, filling in defaults for
 * what the caller leaves out.
 */
import { getMediaFileExtension } from '@/platform/video/mediaFile'
import type { Data } from '../engines/engine'

interface Stream {
  readonly customMetadata?: Data | undefined
  readonly durationSecs?: number | null | undefined
  /** Of a stream whose address doesn't name another one. */
  readonly format?: string | undefined
  readonly id?: string | null | undefined
  readonly live?: boolean | undefined
  readonly title?: unknown
  readonly uploadId?: unknown
  readonly url: string
}

/** A stream as the native player's services know it. */
export const makeExternalURL = (stream: Stream): Data => {
  // The defaults replace only undefined. Below, a `durationSecs` of null becomes undefined, but 0
  // is kept as a length.
  const { customMetadata = {}, durationSecs, format = 'hls', live = false, url } = stream
  // An address that ends in 'mpd', in capitals or not, overrides `format`, even one given by the
  // caller.
  const isManifest = getMediaFileExtension(url).toLowerCase() === 'mpd'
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
