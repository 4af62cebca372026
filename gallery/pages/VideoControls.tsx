import { useEffect, useState, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/image/Image'
import type { ControlsSettings } from '@/video/controls/sets/controlsSettings'
import { PlayerControls } from '@/video/controls/sets/PlayerControls'
import { Playback } from '@/video/framework/Playback'
import type { PlayerState } from '@/video/framework/playerState'
import { Page, Specimen } from '../Page'

const VIDEO = {
  captions: [{ id: '1', label: 'English', language: 'en' }],
  title: 'A kick from 52 yards decides the night game in the last second of the fourth quarter',
}

const nothing = () => undefined

/** A player without a film: its time stands still, and all the rest follows the controls. */
const createPlayback = (state: Partial<PlayerState>) => {
  const playback: Playback = new Playback({
    close: nothing,
    load: nothing,
    mute: () => playback.change({ muted: true }),
    onError: nothing,
    pause: () => playback.change({ playing: false }),
    ready: nothing,
    replay: () => playback.change({ endOfPlaylist: false, playing: true }),
    resume: () => playback.change({ playing: true }),
    setAutoPlayNext: nothing,
    setFullscreen: nothing,
    start: nothing,
    unmute: () => playback.change({ muted: false }),
  })
  playback.change({
    controlsVisible: true,
    currentTime: 65,
    currentVideo: VIDEO,
    duration: 745,
    playlist: [VIDEO, VIDEO],
    playlistStarted: true,
    ...state,
  })
  return playback
}

interface Props {
  readonly settings?: ControlsSettings
  readonly state?: Partial<PlayerState>
}

const Player = ({ settings = {}, state = {} }: Props) => {
  const [playback] = useState(() => createPlayback(state))
  const player = useSyncExternalStore(playback.subscribe, playback.getState)
  useEffect(() => {
    playback.begin()
    return () => playback.end()
  }, [playback])
  return (
    <View style={styles.player}>
      <Image
        source="/content/static/img/vuzazad/app/2.0/backgrounds/stadium.png"
        style={StyleSheet.absoluteFill}
      />
      <PlayerControls
        {...player}
        audio={false}
        bifParser={undefined}
        controlsStore={playback.controlsStore}
        disableAds
        eventEmitter={playback.eventEmitter}
        largeAudio={false}
        nowPlayingStore={undefined}
        onInlinePress={undefined}
        ref={playback.attachControls}
        settings={{ dockable: true, inline: true, useNewStyles: true, ...settings }}
      />
    </View>
  )
}

const SPECIMENS: Readonly<Record<string, Props>> = {
  Paused: {},
  Playing: { state: { playing: true } },
  Loading: { state: { loading: true } },
  'Not begun': { state: { playlistStarted: false } },
  Live: { settings: { enableLiveStop: true }, state: { live: true, playing: true } },
  'At the end': { state: { endOfPlaylist: true } },
  Menu: { state: { isOptionsMenuOpen: true } },
  'The classic look': { settings: { useNewStyles: false } },
  'The classic look, live': { settings: { useNewStyles: false }, state: { live: true } },
}

export const VideoControls = () => (
  <Page>
    {Object.entries(SPECIMENS).map(([name, props]) => (
      <Specimen key={name} name={name} wide>
        <Player {...props} />
      </Specimen>
    ))}
  </Page>
)

const styles = StyleSheet.create({
  player: { aspectRatio: 16 / 9, backgroundColor: '#1f5a33', overflow: 'hidden', width: '100%' },
})
