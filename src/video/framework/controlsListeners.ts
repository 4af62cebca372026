/*
 * Maps each event of the controls to one action on the player. `begin` calls every entry with its
 * `Playback` and keeps the returned function, which `end` calls to stop listening. Some actions
 * change the state or call the engine; closing, muting, replaying and resuming go to the host
 * instead. Engine methods called with `?.()` are optional, and an engine without them ignores the
 * event.
 */
import { EVENTS } from './events'
import { listenTo } from './listenTo'

const { CONTROLS } = EVENTS

/** What the player does for each event of the controls. */
export const CONTROLS_LISTENERS = [
  listenTo(CONTROLS.CLOSE, ({ host }) => host.close()),
  listenTo(CONTROLS.CLOSED_CAPTIONS_STYLES_CHANGED, (playback, styles) =>
    playback.setClosedCaptionStyles(styles),
  ),
  listenTo(CONTROLS.ENTER_FULLSCREEN, (playback) => playback.setFullscreen(true)),
  listenTo(CONTROLS.EXIT_FULLSCREEN, (playback) => playback.setFullscreen(false)),
  listenTo(CONTROLS.FOCUS, ({ controls }) => controls?.focus()),
  listenTo(CONTROLS.HIDE_CLOSED_CAPTIONS, (playback) => playback.setCaptionsVisibility(false)),
  listenTo(CONTROLS.HIDE_CLOSED_CAPTIONS_STYLES, (playback) =>
    playback.change({ closedCaptionStylesVisible: false }),
  ),
  listenTo(CONTROLS.HIDE_CONTROLS, (playback) => playback.change({ controlsVisible: false })),
  listenTo(CONTROLS.HIDE_OPTIONS_MENU, (playback) => playback.change({ isOptionsMenuOpen: false })),
  listenTo(CONTROLS.LEARN_MORE, ({ engine }) => engine?.followAd?.()),
  listenTo(CONTROLS.MUTE, ({ host }) => host.mute()),
  listenTo(CONTROLS.PAUSE, (playback) => {
    // Must come before the pause: it reports the opposite of `playing`, so here false for a
    // playing video. After `halt` it would report true.
    playback.tellPress()
    // `host.pause` ignores ads, but the user can pause them.
    if (playback.state.adShowing) playback.halt()
    else playback.host.pause()
  }),
  listenTo(CONTROLS.PIP, ({ engine }) => engine?.setPiPEnabled?.(true)),
  listenTo(CONTROLS.REPLAY, (playback) => {
    playback.tellPress()
    playback.host.replay()
  }),
  listenTo(CONTROLS.RESUME, (playback) => {
    // While paused this reports true, the state that the press leads to.
    playback.tellPress()
    playback.host.resume()
  }),
  listenTo(CONTROLS.SEEK, (playback, { destination }) => playback.seek(destination)),
  listenTo(CONTROLS.SEEK_BY, (playback, { distance, doublePress }) => {
    // The distance leaves out ads: at position 33 after a 10-second ad, the jump is counted from
    // 23.
    playback.seekBy(distance)
    playback.change({ doublePress })
  }),
  listenTo(CONTROLS.SET_CURRENT_OPTIONS_MENU, (playback, currentOptionsMenu) =>
    playback.change({ currentOptionsMenu }),
  ),
  listenTo(CONTROLS.SET_PLAYBACK_RATE, (playback, playbackRate) => {
    // The engine is told directly because `change` corrects its speed only while playing. During
    // an ad or a live stream, that correction sets a playing engine back to 1, while the choice
    // stays in the state for later.
    playback.setPlaybackRate(playbackRate)
    playback.change({ playbackRate })
  }),
  listenTo(CONTROLS.SET_SHOW_DRAWER, (playback, showDrawer) => playback.change({ showDrawer })),
  listenTo(CONTROLS.SET_VOLUME, ({ engine }, volume) => engine?.setVolume?.(volume)),
  listenTo(CONTROLS.SHOW_CLOSED_CAPTIONS, (playback) => playback.setCaptionsVisibility(true)),
  listenTo(CONTROLS.SHOW_CLOSED_CAPTIONS_STYLES, (playback) =>
    playback.change({ closedCaptionStylesVisible: true }),
  ),
  listenTo(CONTROLS.SHOW_CONTROLS, (playback) =>
    playback.change({ controlsVisible: true, doublePress: false }),
  ),
  listenTo(CONTROLS.SHOW_OPTIONS_MENU, (playback) => playback.change({ isOptionsMenuOpen: true })),
  listenTo(CONTROLS.SKIP, (playback, { forward }) => playback.skip(forward)),
  listenTo(CONTROLS.SKIP_AD, ({ engine }) => engine?.skipAd?.()),
  listenTo(CONTROLS.UNMUTE, ({ host }) => host.unmute()),
]
