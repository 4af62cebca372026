/*
 * Passes the text of in-stream metadata cues to `hear`. Each metadata track that is added gets its
 * own `cuechange` listener, which reads the active cues through `readCue`. Call it before the
 * stream adds its tracks, since only `addtrack` starts this. Aborting `signal` removes all these
 * listeners.
 */
import { valueAt } from '@/util/shapeRecord'

/** Types of metadata inside the stream. `DateRangeFollower` reports the playlist's. */
const IN_STREAM = ['org.id3', 'https://aomedia.org/emsg/ID3']

export const textOf = (data: unknown): string | undefined => {
  if (typeof data === 'string') return data
  const isBytes = data instanceof ArrayBuffer || ArrayBuffer.isView(data)
  return isBytes ? new TextDecoder().decode(data) : undefined
}

type Attributes = Readonly<Record<string, string>>

const readCue = (cue: TextTrackCue): Attributes | undefined => {
  const text = textOf(valueAt(cue, 'value', 'data'))
  const isInStream = IN_STREAM.includes(String(valueAt(cue, 'type')))
  // Empty text counts as none. A cue with key `TIT2` and text `News` becomes `{ TIT2: 'News' }`.
  return isInStream && text ? { [String(valueAt(cue, 'value', 'key'))]: text } : undefined
}

/** Reports each metadata entry of a stream once, when playback reaches it. */
export const followStreamMetadata = (
  video: HTMLVideoElement,
  hear: (attributes: Attributes) => void,
  signal: AbortSignal,
): void => {
  const heard = new WeakSet<TextTrackCue>()
  video.textTracks.addEventListener(
    'addtrack',
    ({ track }) => {
      if (track?.kind !== 'metadata') return
      const follow = () => {
        for (const cue of [...(track.activeCues ?? [])].filter((one) => !heard.has(one))) {
          // A cue stays active while others start or end, so later events list it again. Marking
          // it first also skips unreadable cues.
          heard.add(cue)
          const attributes = readCue(cue)
          if (attributes) hear(attributes)
        }
      }
      track.addEventListener('cuechange', follow, { signal })
    },
    { signal },
  )
}
