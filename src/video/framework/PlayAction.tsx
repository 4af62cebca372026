/*
 * Connects one `Playback` to React: props go in as its host, its state comes out through a
 * subscription, and each change of that state draws the engine and the controls again. The engine
 * and the controls hand themselves to the `Playback` through their refs, so that it can call them
 * directly. Listening for events lasts from mounting to unmounting.
 */
import {
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { DrawControls, PreviewReader } from '../controls/controlsProps'
import type { EngineProps } from '../engines/engine'
import { Playback } from './Playback'
import type { PlaybackHost } from './playbackHost'
import { VIDEO } from './testIds'

interface Props extends PlaybackHost {
  readonly bifParser?: PreviewReader | undefined
  readonly disableAds?: boolean | undefined
  readonly drawControls: DrawControls
  readonly drawEngine: (props: EngineProps) => ReactNode
  readonly enableBackgroundAudio?: boolean | undefined
  /** The player is inside a page, where a tap can have another meaning. */
  readonly inline?: boolean | undefined
  /** Hides the controls, for example in picture-in-picture. */
  readonly overrideAndHideControls?: boolean | undefined
  readonly ref?: Ref<Playback>
  readonly style?: StyleProp<ViewStyle>
}

/** A player: the engine's picture with the controls over it. */
export const PlayAction = (props: Props) => {
  const { audio, drawControls, drawEngine, live, nowPlayingStore } = props
  // The initializer runs for the first render only, so later props don't make a new player. They
  // reach this one through `host` below.
  const [playback] = useState(() => new Playback(props))
  // `change` replaces the state object, and only if a value differs, so comparing snapshots by
  // identity is enough here.
  const state = useSyncExternalStore(playback.subscribe, playback.getState)
  const { controlsStore, eventEmitter } = playback
  useImperativeHandle(props.ref, () => playback, [playback])

  // Without a dependency list this runs after every render. As a layout effect it comes before the
  // effects below, which therefore find the current props in `host`.
  useLayoutEffect(() => {
    playback.host = props
  })
  useEffect(() => {
    playback.begin()
    return () => playback.end()
  }, [playback])
  const { closedCaptionEnabled, muted, playbackRate, volume } = props
  // biome-ignore lint/correctness/useExhaustiveDependencies: it reads these from the host
  useEffect(
    () => playback.updateControlsState(),
    [closedCaptionEnabled, muted, playback, playbackRate, volume],
  )

  const { isActive } = props
  useEffect(() => {
    // Undefined means that the parent doesn't say, so the sound is left as it is. False mutes the
    // engine if the host supports several players.
    if (isActive !== undefined) playback.followActivity(isActive)
  }, [isActive, playback])

  const { currentVideo } = state
  // A `live` prop of false also wins over the state. The controls get these values after
  // `...state`, so `live` from here replaces the one in the state.
  const shared = { audio, eventEmitter, live: live ?? state.live, nowPlayingStore }
  // While loading, the controls are shown even if `state.controlsVisible` is false, but the engine
  // isn't told so. `overrideAndHideControls` wins in both cases.
  return (
    <View style={[styles.container, props.style]} testID={VIDEO}>
      {drawEngine({
        ...shared,
        adCurrentTime: state.adCurrentTime,
        adShowing: state.adShowing,
        autoplay: state.playlistStarted || Boolean(props.autoplay),
        closedCaptionVisible: state.closedCaptionVisible,
        controlsVisible: state.controlsVisible && !props.overrideAndHideControls,
        currentVideo,
        enableBackgroundAudioMode: props.enableBackgroundAudio,
        endOfPlaylist: state.endOfPlaylist,
        fullscreen: state.fullscreen,
        muted: state.muted,
        playing: state.playing,
        playlistStarted: state.playlistStarted,
        ref: playback.attachEngine,
        replay: props.replay,
        started: state.started,
        volume: state.volume,
      })}
      {drawControls({
        ...state,
        ...shared,
        bifParser: props.bifParser,
        controlsStore,
        controlsVisible: !props.overrideAndHideControls && (state.controlsVisible || state.loading),
        disableAds: props.disableAds,
        largeAudio: props.largeAudio,
        onInlinePress: props.inline && state.playing ? currentVideo?.onInlinePress : undefined,
        ref: playback.attachControls,
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', flex: 1, flexDirection: 'row', width: '100%' },
})
