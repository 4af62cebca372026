import type { Happening, MeasuredPlayer } from '@/platform/services/playbackMeasuring'
import { EVENTS } from '../framework/events'
import { listenTo } from '../framework/listenTo'
import type { Playback } from '../framework/Playback'
import type { PlayerState } from '../framework/playerState'

const { CONTROLS, FRAMEWORK, PLAYER } = EVENTS

type HasHappened = (before: PlayerState, now: PlayerState) => boolean

/** Also true after the end, when the user can seek back and watch on. */
const isUnderWay = ({ ended, started }: PlayerState) => ended || started

const isInside = (before: PlayerState, now: PlayerState) => before.started && now.started

/** When several happen at once, they are reported in this order. */
const HAPPENINGS: readonly (readonly [Happening, HasHappened])[] = [
  ['adStart', (before, now) => !before.adShowing && now.adShowing],
  ['adEnd', (before, now) => before.adShowing && !now.adShowing],
  ['start', (before, now) => !before.started && now.started],
  ['resume', (before, now) => isInside(before, now) && !before.playing && now.playing],
  [
    'pause',
    (before, now) =>
      isUnderWay(now) && before.playing && !now.playing && before.ended === now.ended,
  ],
  ['buffering', (before, now) => isInside(before, now) && !before.loading && now.loading],
  ['buffered', (before, now) => isInside(before, now) && before.loading && !now.loading],
  ['end', (before, now) => !before.ended && now.ended],
]

export const findHappenings = (before: PlayerState, now: PlayerState): Happening[] =>
  HAPPENINGS.filter(([, hasHappened]) => hasHappened(before, now)).map(([happening]) => happening)

/**
 * A made-up earlier state. `follow` compares the current one with it, to report what has already
 * happened.
 */
const beforeVideo = (state: PlayerState): PlayerState => ({
  ...state,
  adShowing: false,
  ended: false,
  playing: true,
  started: false,
})

/** A player as the measuring services see it. */
export const followPlaying = (playback: Playback): MeasuredPlayer => ({
  time: () => playback.state.currentTime,

  follow(hear) {
    let isFollowed = true
    const tell = (before: PlayerState, now: PlayerState) => {
      for (const happening of findHappenings(before, now)) hear(happening)
    }
    // The player's state has the new time only after this event.
    const tellSeek = () => queueMicrotask(() => isFollowed && hear('seek'))
    const endings = [
      listenTo(FRAMEWORK.STATE_CHANGE, (_, { prevState, state }) => tell(prevState, state)),
      listenTo(PLAYER.PLAYHEAD, ({ state }, { currentTime }) => {
        if (state.playing && currentTime) hear('second')
      }),
      listenTo(PLAYER.ERROR, (_, { errorMessage: { errorCode, message } = {} }) =>
        hear('failure', errorCode ?? message),
      ),
      listenTo(CONTROLS.SEEK, tellSeek),
      listenTo(CONTROLS.SEEK_BY, tellSeek),
    ].map((listen) => listen(playback))
    tell(beforeVideo(playback.state), playback.state)
    return () => {
      isFollowed = false
      for (const end of endings) end()
    }
  },
})
