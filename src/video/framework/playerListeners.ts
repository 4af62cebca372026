/*
 * Turns the events of an engine into changes of the player's state and calls to its host.
 * `PLAYER_LISTENERS` is a table of rows made by `listenTo`; a row starts listening when it is
 * called with a player. Reports of progress pass through `told` before they reach the state, while
 * longer reactions, such as a start or the arrival of preview pictures, have their own functions
 * above the table. Sheets of previews are stored at once with estimated sizes, which are corrected
 * one by one as the pictures load.
 */
import { pictureSize } from '@/platform/network/pictureSize'
import { incrementVideoWatched } from '../ads/adFrequency'
import type { Playhead } from './eventData'
import { EVENTS } from './events'
import { listenTo } from './listenTo'
import type { Playback } from './Playback'
import { getPrimaryPreviewMatrices, type PreviewMatrix, type Previews } from './previewThumbnails'

const { CONTROLS, PLAYER } = EVENTS

/**
 * What is left of a report after `told`: of { currentTime: 0, duration: 300, live: false } only {
 * duration: 300 } remains. A playhead report therefore can't set `currentTime` back to 0.
 */
type Told = { readonly [Field in keyof Playhead]?: NonNullable<Playhead[Field]> }

/** Leaves out values that are 0, false or missing, so that they don't replace known ones. */
const told = (report: Playhead): Told =>
  Object.fromEntries(Object.entries(report).filter(([, value]) => value))

/** A television keeps playing while the app is in the background. */
const isInFront = ({ host, state }: Playback) => host.casting || state.appState === 'active'

/** Preview pictures are cut out of a larger one, whose real size is known only after loading it. */
const measure = async (playback: Playback, { url }: PreviewMatrix, index: number) => {
  // If the picture can't be loaded, the sheet keeps its estimated size.
  const size = await pictureSize(url).catch(() => undefined)
  if (!size) return
  // Other previews may have arrived during the loading, so the size is used only if the same sheet
  // is still at this index. The check also keeps `with` from throwing, as it does for an index
  // outside the array. The matrices are read here and not before the wait, so that sizes found
  // meanwhile for other sheets aren't lost.
  playback.change(({ previewMatrices }) => {
    if (previewMatrices?.matrices[index]?.url !== url) return {}
    const matrices = previewMatrices.matrices.with(index, { ...size, url })
    return { previewMatrices: { ...previewMatrices, matrices } }
  })
}

const takePreviews = (playback: Playback, previews: Previews) => {
  if (!previews.url) return
  const matrices = getPrimaryPreviewMatrices(previews)
  // Has to come before the measuring, because `measure` looks for its sheet in the state. For
  // pictures 90 high and 160 wide, the estimate for a sheet is 450 by 800, five pictures each way.
  playback.change({ previewMatrices: { matrices, previews } })
  matrices.forEach((matrix, index) => {
    measure(playback, matrix, index)
  })
}

const start = (playback: Playback, isAd: boolean) => {
  const { host, state } = playback
  // Audio may start in the background; a video is paused there unless it is casting.
  if (!host.audio && !isInFront(playback)) host.pause()
  // `TheoEngine` and `CastEngine` count their videos themselves.
  if (!host.enableTheoPlayer && !host.casting) incrementVideoWatched()
  playback.change({
    adShowing: isAd,
    ended: false,
    loading: false,
    playing: true,
    playlistStarted: true,
    started: true,
  })
  host.start(state.currentVideoIndex)
}

/** Listeners for the events of the engine. */
export const PLAYER_LISTENERS = [
  listenTo(PLAYER.AD_ENDED, (playback) =>
    playback.change({ adCurrentTime: 0, adShowing: false, controlsVisible: false, playing: true }),
  ),
  listenTo(PLAYER.AD_SLOTS_DETECTED, (playback, { midrollSlots }) =>
    playback.change({ midrollSlots }),
  ),
  listenTo(PLAYER.AD_STARTED, (playback, { adClickThroughUrl, adSkippableAfter }) => {
    playback.host.onAdEvent?.(PLAYER.AD_STARTED)
    // The link and the skip time are passed on even when missing, without `told`, since those of
    // an earlier ad don't apply to this one.
    playback.change({
      adClickThroughUrl,
      adSkippableAfter,
      adShowing: true,
      controlsVisible: true,
      loading: false,
      playing: true,
      playlistStarted: true,
    })
  }),
  listenTo(PLAYER.AD_VIEW_PRESSED, (playback) =>
    playback.change(({ adViewClicked }) => ({ adViewClicked: !adViewClicked })),
  ),
  listenTo(PLAYER.BUFFERING, (playback, report) =>
    playback.change({ ...told(report), loading: true }),
  ),
  listenTo(PLAYER.BUFFERING_COMPLETED, (playback) => playback.change({ loading: false })),
  listenTo(PLAYER.CAPTIONS_READY, (playback, { captions }) => {
    playback.change(({ currentVideo }) => ({ currentVideo: { ...currentVideo, captions } }))
    // The user's styles are announced again once there are tracks. Until a style has been changed
    // there is nothing to announce.
    const { closedCaptionStyles } = playback.state
    if (!closedCaptionStyles) return
    playback.eventEmitter.emit({
      data: closedCaptionStyles,
      type: CONTROLS.CLOSED_CAPTIONS_STYLES_CHANGED,
    })
  }),
  listenTo(PLAYER.CHROMECAST_CONNECTED, (playback, { friendlyName }) =>
    playback.change({ chromecastStatus: { connected: true, friendlyName } }),
  ),
  listenTo(PLAYER.CHROMECAST_UNAVAILABLE, (playback) =>
    playback.change({ chromecastStatus: { connected: false } }),
  ),
  listenTo(PLAYER.DURATION_CHANGED, (playback, report) => playback.change(told(report))),
  listenTo(PLAYER.ENDED, (playback) => {
    // Comes before `next`, so that `next` finds this video ended and its own changes to the state
    // aren't overwritten.
    playback.change({ ended: true, playing: false, started: false })
    playback.next()
  }),
  listenTo(PLAYER.ERROR, (playback, report) => playback.onError(report)),
  listenTo(PLAYER.LOADED_DATA, (playback, report) => {
    if (!isInFront(playback)) playback.host.pause()
    playback.change({ ...told(report), playing: true })
  }),
  listenTo(PLAYER.LOADED_META_DATA, (playback, { description, title }) =>
    playback.change(({ currentVideo }) => ({
      currentVideo: {
        ...currentVideo,
        description: currentVideo?.description || description,
        title: currentVideo?.title || title,
      },
    })),
  ),
  listenTo(PLAYER.MUTED, (playback) => playback.change({ muted: true })),
  listenTo(PLAYER.PAUSED, (playback) => {
    if (playback.state.adShowing) playback.halt()
    else playback.host.pause()
  }),
  listenTo(PLAYER.PLAYHEAD, (playback, report) =>
    playback.change({ ...told(report), doublePress: false, loading: false }),
  ),
  listenTo(PLAYER.PREVIEW_MATRICES_DETECTED, takePreviews),
  // Ads and live streams have their own speed, which isn't the user's choice.
  listenTo(PLAYER.RATE_CHANGE, (playback, { playbackRate }) => {
    if (!playback.hasOwnSpeed()) playback.change({ playbackRate })
  }),
  listenTo(PLAYER.RESUMED, (playback) => playback.onResumed()),
  listenTo(PLAYER.SEEKED, (playback) => playback.change({ loading: false })),
  listenTo(PLAYER.SEEKING, (playback) => playback.change({ loading: true })),
  listenTo(PLAYER.STARTED, (playback, { isAd }) => start(playback, isAd)),
  listenTo(PLAYER.UNMUTED, (playback) => playback.change({ muted: false })),
  listenTo(PLAYER.VOLUME_CHANGED, (playback, { volume }) => playback.change({ volume })),
  // The user's own volume applies, unless the device is silent.
  listenTo(PLAYER.VOLUME_INIT, ({ controlsStore, state }, { volume }) => {
    // Of the reported volume only 0 matters: at 0.3 the player still gets the volume from its
    // state, and a player that is already muted is left alone.
    if (volume === 0) controlsStore.setMuted(true)
    else if (!state.muted) controlsStore.setVolume(state.volume, true)
  }),
]
