/*
 * Connects a PlayerShell, which holds the player's state, to the React tree. The shell is created
 * once, gets the new props after each render, and causes a new render when its state changes. From
 * state, props and screen size the component works out what to show: the error view, or a
 * PlayAction that gets functions for drawing the engine and the controls. PlayAction attaches
 * itself to the shell through its ref, and the parent's ref gets a handle made from the same
 * shell.
 */
import { useImperativeHandle, useLayoutEffect, useState, useSyncExternalStore } from 'react'
import { StyleSheet } from 'react-native'
import { LiveStreamContentTypes } from '@/api/gateway/live/streamConstants'
import { COLORS } from '@/components/theme/colors'
import { holdsWholeApp } from '@/platform/video/smallWindow'
import { KochavaVideoTracker } from '../analytics/KochavaVideoTracker'
import { PLAYER_TYPE } from '../broadcast'
import { ReceiverChoice } from '../cast/ReceiverChoice'
import type { ControlsProps } from '../controls/controlsProps'
import { MediaDetails } from '../controls/info/MediaDetails'
import { PlayerControls } from '../controls/sets/PlayerControls'
import type { EngineProps } from '../engines/engine'
import { posterOf } from '../engines/posterOf'
import { PlayAction } from '../framework/PlayAction'
import { useHeroSize } from '../hero/useHeroSize'
import { useVideoState } from '../nowPlaying/useVideoState'
import { FailedPlayer } from './FailedPlayer'
import { PlayerEngine } from './PlayerEngine'
import { PlayerShell } from './PlayerShell'
import { isDigitalShow } from './playlist'
import { useProviderSign } from './useProviderSign'
import { createVideoHandle } from './videoHandle'
import type { VideoPlayerProps } from './videoPlayerProps'

/** Plays a playlist with controls, or shows why a video can't be played. */
export const VideoPlayer = (props: VideoPlayerProps) => {
  const { audio, autoplay = true, enableTheoPlayer, inline, loop = true } = props
  // The initializer runs only for the first render, so the shell and its subscription survive
  // changes of props. Later props reach it through `update`.
  const [shell] = useState(() => new PlayerShell(props))
  const { bifParser, currentVideo, isErrorState } = useSyncExternalStore(
    shell.subscribe,
    shell.getState,
  )
  // The video can move to a television, or to a picture-in-picture window too small for controls.
  const casting = useVideoState(props.nowPlayingStore, 'casting')
  const isPiPEnabled = useVideoState(props.nowPlayingStore, 'isPiPEnabled')
  const heroSize = useHeroSize()
  const mvpdAuthentication = useProviderSign(currentVideo, props.getClientInfo)
  // An inline player ignores the hero size and always counts as whole. The hook above must run
  // even so, since hooks can't be conditional.
  const size = inline ? 'whole' : heroSize
  // Controls are hidden if the whole app is in the small window, or if the player isn't at its
  // whole size. For example, a docked player has none even without picture-in-picture.
  const isWithoutControls = (holdsWholeApp && isPiPEnabled) || size !== 'whole'
  const canCast = props.enableChromecast && size !== 'docked'
  // Has no dependency list on purpose: it runs after every render, so the shell never works with
  // old props. It stands before the next effect so that `begin` already finds the current ones.
  useLayoutEffect(() => shell.update(props))
  useLayoutEffect(() => shell.begin(), [shell])
  useImperativeHandle(props.ref, () => createVideoHandle(shell), [shell])
  const poster = (
    <MediaDetails
      imageSrc={posterOf(currentVideo)}
      style={styles.poster}
      title={currentVideo?.title}
    />
  )
  // The text next to the docked picture shows the error.
  if (isErrorState) return size === 'docked' ? poster : <FailedPlayer shell={shell} />

  // Don't add hooks below this point: the return above skips it during an error, and React needs
  // the same hooks in every render.
  const live = shell.isLive()
  // A live game with picture gives false, so it pauses in the background. The same game as audio
  // gives true.
  const isHeard = audio || !live || isDigitalShow(currentVideo)
  // With support for several players, a missing `isActive` counts as inactive. Here this only
  // decides about the picture-in-picture button.
  const isActive = !props.enableMultipleInstancesSupport || props.isActive === true
  const drawEngine = (engine: EngineProps) => (
    <PlayerEngine {...engine} isDocked={size === 'docked'} shell={shell} />
  )
  // A docked player shows just the poster for audio, and no controls for video. Otherwise a custom
  // overlay replaces the standard controls, but if it returns null or undefined, the standard ones
  // appear after all. The cast choice and the tracker don't depend on which of these is drawn.
  const drawControls = (player: ControlsProps) => (
    <>
      {size === 'docked'
        ? audio && poster
        : (props.renderCustomOverlay?.(player) ?? (
            <PlayerControls
              {...player}
              isSmallAudio={props.playerType === PLAYER_TYPE.AUDIO_SMALL}
              overrideAndHideControls={isWithoutControls}
              settings={{
                ...props,
                dockable: !inline,
                enableLiveStop: enableTheoPlayer,
                loop,
                mvpdAuthentication,
                showPipButton: props.showPipButton && isActive && !audio && !casting,
              }}
            />
          ))}
      {canCast ? (
        <ReceiverChoice
          eventEmitter={player.eventEmitter}
          hasOwnControls={props.renderCustomOverlay !== undefined}
        />
      ) : null}
      {live &&
      currentVideo?.contentType === LiveStreamContentTypes.GAME &&
      props.analytics?.enableKochava ? (
        <KochavaVideoTracker eventEmitter={player.eventEmitter} />
      ) : null}
    </>
  )
  // `shell.host` is spread first, so a prop of the same name below takes precedence over it.
  return (
    <PlayAction
      {...shell.host}
      audio={audio}
      autoplay={autoplay}
      bifParser={bifParser}
      casting={casting}
      closedCaptionEnabled={props.closedCaptionEnabled}
      defaultClosedCaptionEnabled={props.defaultClosedCaptionEnabled}
      defaultMuted={props.defaultMuted}
      disableAds={props.disableAds}
      drawControls={drawControls}
      drawEngine={drawEngine}
      // When the user leaves the app, the sound of films, audio and digital shows keeps playing.
      // Other live streams pause.
      enableBackgroundAudio={isHeard && props.enableBackgroundAudioMode !== false}
      enableLiveStop={enableTheoPlayer}
      enableMultipleInstancesSupport={props.enableMultipleInstancesSupport}
      enableTheoPlayer={enableTheoPlayer}
      // A player over the app loads at once, even if a player in the page below is open.
      forceLoad={props.forceLoad ?? !inline}
      inline={inline}
      isActive={props.isActive}
      largeAudio={props.playerType === PLAYER_TYPE.AUDIO_LARGE}
      live={live}
      loop={loop}
      muted={props.muted}
      nowPlayingStore={props.nowPlayingStore}
      onAdEvent={props.onAdEvent}
      onClosedCaptionEnabledChanged={props.onClosedCaptionEnabledChanged}
      onMutedChanged={props.onMutedChanged}
      onPlaylistFinished={props.onPlaylistFinished}
      onPlayPauseStopButtonClick={props.onPlayPauseStopButtonClick}
      onVolumeChanged={props.onVolumeChanged}
      overrideAndHideControls={isWithoutControls}
      playbackRate={props.playbackRate}
      ref={shell.attach}
      style={props.style}
      volume={props.volume}
    />
  )
}

const styles = StyleSheet.create({
  poster: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.BLACK },
})
