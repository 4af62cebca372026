/*
 * Draws the player's controls over a picture, with no video behind them. StillPlayer creates one
 * playback, subscribes to its state and spreads that state into the controls. What a user does
 * there reaches the playback, whose handlers write the result back with change, and the new state
 * renders the controls again. An engine with mostly empty methods is attached before the first
 * state is set.
 */
import { type ComponentProps, useEffect, useState, useSyncExternalStore } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image } from '@/components/image/Image'
import { PlayerControls } from '@/video/controls/sets/PlayerControls'
import { Playback } from '@/video/framework/Playback'
import type { PlayerState } from '@/video/framework/playerState'
import { getPrimaryPreviewMatrices } from '@/video/framework/previewThumbnails'
import { Specimen } from './Page'

const PICTURE = '/content/static/img/vuzazad/app/2.0/backgrounds/stadium.png'

const VIDEO = {
  captions: [{ id: '1', label: 'English', language: 'en' }],
  imageSrc: PICTURE,
  title: 'A kick from 52 yards decides the night game in the last second of the fourth quarter',
}

const PREVIEWS = { n: 24, thp: 90, twp: 160, url: '/videos/sheets/still/pvw' }

const nothing = () => undefined

/** A player without a video. The controls work, but the time only changes by seeking. */
const createPlayback = (state: Partial<PlayerState>) => {
  // The type is written out because the handlers name this constant inside its own initializer,
  // where inference can go in a circle.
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
  playback.attachEngine({
    load: nothing,
    mute: nothing,
    pause: nothing,
    resume: nothing,
    seek: nothing,
    setCaptionsVisibility: nothing,
    setFullscreen: nothing,
    // Volume is the one value that comes back through the engine instead of the handlers above.
    setVolume: (volume) => playback.change({ volume }),
    unmute: nothing,
  })
  // The given state is spread last, so a specimen replaces whole entries: a playlist of its own
  // takes the place of both videos here.
  playback.change({
    controlsVisible: true,
    currentTime: 65,
    currentVideo: VIDEO,
    duration: 745,
    playlist: [VIDEO, VIDEO],
    playlistStarted: true,
    previewMatrices: { matrices: getPrimaryPreviewMatrices(PREVIEWS), previews: PREVIEWS },
    ...state,
  })
  return playback
}

type Surroundings = Pick<
  ComponentProps<typeof PlayerControls>,
  | 'audio'
  | 'isDocked'
  | 'isSmallAudio'
  | 'operatedBy'
  | 'overrideAndHideControls'
  | 'platform'
  | 'settings'
  | 'windowWidth'
>

export interface StillPlayerProps extends Partial<Surroundings> {
  readonly state?: Partial<PlayerState>
  readonly style?: StyleProp<ViewStyle>
}

/** The controls of a player, over a still picture. */
export const StillPlayer = (props: StillPlayerProps) => {
  // The settings leave the rest because they are merged with the defaults below. The rest is
  // spread after the fixed props, so audio set by a specimen wins over the false there.
  const { settings, state = {}, style, ...surroundings } = props
  // The initializer keeps one playback across renders, so a later change of the state prop has no
  // effect.
  const [playback] = useState(() => createPlayback(state))
  const player = useSyncExternalStore(playback.subscribe, playback.getState)
  useEffect(() => {
    playback.begin()
    return () => playback.end()
  }, [playback])
  return (
    <View style={[styles.player, style]}>
      <Image source={PICTURE} style={StyleSheet.absoluteFill} />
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
        {...surroundings}
      />
    </View>
  )
}

export type StillPlayers = Readonly<Record<string, StillPlayerProps>>

/**
 * A key of the record is both the caption and the React key.
 */
export const StillSpecimens = ({ players }: { readonly players: StillPlayers }) =>
  Object.entries(players).map(([name, props]) => (
    <Specimen key={name} name={name} wide>
      <StillPlayer {...props} />
    </Specimen>
  ))

const styles = StyleSheet.create({
  player: { aspectRatio: 16 / 9, backgroundColor: '#1f5a33', overflow: 'hidden', width: '100%' },
})
