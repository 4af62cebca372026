import { useLayoutEffect, useState, useSyncExternalStore } from 'react'
import { holdsWholeApp } from '@/platform/video/smallWindow'
import { KochavaVideoTracker } from '../analytics/KochavaVideoTracker'
import type { ControlsProps } from '../controls/controlsProps'
import { PlayerControls } from '../controls/sets/PlayerControls'
import type { EngineProps } from '../engines/engine'
import { PlayAction } from '../framework/PlayAction'
import { useHeroSize } from '../hero/useHeroSize'
import { useVideoState } from '../nowPlaying/useVideoState'
import { FailedPlayer } from './FailedPlayer'
import { PlayerEngine } from './PlayerEngine'
import { PlayerShell } from './PlayerShell'
import type { VideoPlayerProps } from './videoPlayerProps'

/** Plays a playlist: its pictures and their controls, or word of what can't be played. */
export const VideoPlayer = (props: VideoPlayerProps) => {
  const { audio, autoplay = true, enableTheoPlayer, inline, loop = true } = props
  const [shell] = useState(() => new PlayerShell(props))
  const { bifParser, currentVideo, isErrorState } = useSyncExternalStore(
    shell.subscribe,
    shell.getState,
  )
  // The picture goes to another screen, or into a window too small for controls.
  useVideoState(props.nowPlayingStore, 'casting')
  const isPiPEnabled = useVideoState(props.nowPlayingStore, 'isPiPEnabled')
  const heroSize = useHeroSize()
  const size = inline ? 'whole' : heroSize
  const isWithoutControls = (holdsWholeApp && isPiPEnabled) || size !== 'whole'
  useLayoutEffect(() => shell.update(props))
  useLayoutEffect(() => shell.begin(), [shell])
  if (isErrorState) return <FailedPlayer shell={shell} />

  const live = shell.isLive()
  const drawEngine = (engine: EngineProps) => <PlayerEngine {...engine} shell={shell} />
  const drawControls = (player: ControlsProps) => (
    <>
      {size === 'docked'
        ? null
        : (props.renderCustomOverlay?.(player) ?? (
            <PlayerControls
              {...player}
              overrideAndHideControls={isWithoutControls}
              settings={{ ...props, dockable: !inline, enableLiveStop: enableTheoPlayer, loop }}
            />
          ))}
      {live && currentVideo?.contentType === 'GAME' && props.analytics?.enableKochava ? (
        <KochavaVideoTracker eventEmitter={player.eventEmitter} />
      ) : null}
    </>
  )
  return (
    <PlayAction
      {...shell.host}
      audio={audio}
      autoplay={autoplay}
      bifParser={bifParser}
      defaultClosedCaptionEnabled={props.defaultClosedCaptionEnabled}
      disableAds={props.disableAds}
      drawControls={drawControls}
      drawEngine={drawEngine}
      // Who leaves the app finds his picture where he left it; a sound goes on.
      enableBackgroundAudio={audio}
      enableLiveStop={enableTheoPlayer}
      enableTheoPlayer={enableTheoPlayer}
      // Whoever opens a film over the app wants it now, whatever waits in the page below.
      forceLoad={!inline}
      inline={inline}
      live={live}
      loop={loop}
      nowPlayingStore={props.nowPlayingStore}
      onPlaylistFinished={props.onPlaylistFinished}
      overrideAndHideControls={isWithoutControls}
      ref={shell.attach}
    />
  )
}
