import type { CastPlayerState, CastStatus } from '@/platform/services/casting/messages'

type State = CastPlayerState | 'Ad'

/** What a change of the receiver's status means for the player in the app. */
export type CastEvent =
  | 'adEnded'
  | 'adStarted'
  | 'buffering'
  | 'captionsFound'
  | 'captionsHidden'
  | 'captionsShown'
  | 'ended'
  | 'failed'
  | 'loaded'
  | 'paused'
  | 'playhead'
  | 'resumed'
  | 'stopped'

const UNDER_WAY: readonly State[] = ['Ad', 'Buffering', 'Paused', 'Playing']

type Change = readonly [from: readonly State[], to: readonly State[], events: readonly CastEvent[]]

const CHANGES: readonly Change[] = [
  [['Loading'], ['Buffering', 'Playing'], ['loaded']],
  // The receiver had this video already, and was paused.
  [['Loading'], ['Paused'], ['loaded', 'paused']],
  [['Loading'], ['Ad'], ['loaded', 'adStarted']],
  [['Buffering', 'Playing'], ['Ad'], ['adStarted']],
  [['Buffering', 'Playing'], ['Paused'], ['paused']],
  [['Buffering', 'Playing'], ['Playing'], ['playhead']],
  [['Playing'], ['Buffering'], ['buffering']],
  [['Ad'], ['Buffering', 'Playing'], ['adEnded', 'playhead']],
  // The ad's time advances.
  [['Ad'], ['Ad'], ['playhead']],
  [['Paused'], ['Playing'], ['resumed', 'playhead']],
  [['Loading', ...UNDER_WAY], ['Stopped'], ['stopped']],
  [['Loading', ...UNDER_WAY], ['Error'], ['failed']],
  [UNDER_WAY, ['Ended'], ['ended']],
]

/** The status until the receiver reports one of its own. */
export const blankStatus = (playerState: CastPlayerState): CastStatus => ({
  adDuration: 0,
  adPosition: 0,
  availableTracks: [],
  isAdPlaying: false,
  isStreamLive: false,
  playerState,
  streamDuration: 0,
  streamPosition: 0,
})

const stateOf = ({ isAdPlaying, playerState }: CastStatus): State =>
  playerState === 'Paused' && isAdPlaying ? 'Ad' : playerState

/** The events between two statuses. If there are none, `CastEngine` ignores `now`. */
export const readStatus = (
  before: CastStatus,
  now: CastStatus,
  areCaptionsKnown: boolean,
): readonly CastEvent[] => {
  const [hadCaptions, hasCaptions] = [before, now].map(({ currentTrack }) =>
    Boolean(currentTrack?.languageCode),
  )
  const change = CHANGES.find(
    ([from, to]) => from.includes(stateOf(before)) && to.includes(stateOf(now)),
  )
  return [
    ...(!areCaptionsKnown && now.availableTracks.length ? ['captionsFound' as const] : []),
    ...(hadCaptions && !hasCaptions ? ['captionsHidden' as const] : []),
    ...(!hadCaptions && hasCaptions ? ['captionsShown' as const] : []),
    ...(change?.[2] ?? []),
  ]
}
