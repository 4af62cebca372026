import { casting } from '@/platform/services/casting/casting'
import type { CastReceiver } from '@/platform/services/casting/messages'
import { sessionsToLeave } from '@/platform/services/casting/sessionsToLeave'
import { syncStorage } from '@/platform/storage/storage'
import { isTrue, textOrEmpty, wholeNumber } from '@/util/conversions'
import { parseJson } from '@/util/parseJson'
import { recordAt, recordsOf } from '@/util/shapeRecord'
import type { ListedVideo } from '../shapeVideoItem'

/** A video on a television, with the playlist that it belongs to. */
export interface TelevisionVideo {
  readonly audio?: boolean | undefined
  readonly currentVideoIndex: number
  readonly device: CastReceiver
  /** The id by which the television names the video. */
  readonly guid?: string | undefined
  readonly live?: boolean | undefined
  readonly playlist: readonly ListedVideo[]
}

/** Storage key. */
const KEY = 'televisionVideo'

/** What the user has on a television. It is stored, because it plays on while the app is closed. */
export const televisionVideo = {
  get(): TelevisionVideo | undefined {
    const video = recordAt(parseJson(syncStorage.getItem(KEY)))
    const { id, name, session } = recordAt(video, 'device')
    const playlist = recordsOf(video.playlist).map(([, item]) => item)
    if (!playlist.length) return undefined
    return {
      audio: isTrue(video.audio),
      currentVideoIndex: wholeNumber(video.currentVideoIndex) || 0,
      device: { id: textOrEmpty(id), name: textOrEmpty(name), session: textOrEmpty(session) },
      guid: textOrEmpty(video.guid) || undefined,
      live: isTrue(video.live),
      playlist,
    }
  },

  keep: (video: TelevisionVideo): void => syncStorage.setItem(KEY, JSON.stringify(video)),
  forget: (): void => syncStorage.removeItem(KEY),
}

casting.userChanges.subscribe(() => {
  const session = televisionVideo.get()?.device.session
  if (session) sessionsToLeave.add(session)
  televisionVideo.forget()
})
