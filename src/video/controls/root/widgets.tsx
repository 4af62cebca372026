import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import { Loader } from '../../Loader'
import type { ControlButtonProps } from '../buttons/ControlButton'
import { PlayPauseStop } from '../buttons/PlayPauseStop'
import { Replay } from '../buttons/Replay'
import { Seek } from '../buttons/Seek'
import { Skip } from '../buttons/Skip'
import { ClosedCaption } from '../captions/ClosedCaption'
import { Live } from '../info/Live'
import { MvpdProvider } from '../info/MvpdProvider'
import { Title } from '../info/Title'
import { VizbeeCastIcon } from '../info/VizbeeCastIcon'
import { Volume } from '../info/Volume'
import { Close, Dock, Fullscreen, OptionsMenuControl, PipControl } from '../info/windowButtons'
import { Scrubber } from '../scrubber/Scrubber'
import { useDurationDispatch } from '../styles/scrubTime'
import type { ControlsActions } from './ControlsActions'
import type { ControlsFacts, ControlsInput } from './controlsFacts'
import { PlayTime } from './PlayTime'

export interface WidgetInput {
  readonly actions: ControlsActions
  readonly facts: ControlsFacts
  /** How the row has its buttons drawn. */
  readonly look: Omit<ControlButtonProps, 'onPress'>
  readonly player: ControlsInput
}

const { CONTROLS } = FRAMEWORK_TYPES

/** The scrubber, whose thumb leads the time beside it. */
const TimeScrubber = ({ actions, player }: WidgetInput) => {
  const dispatch = useDurationDispatch()
  const { useNewStyles } = player.settings
  return (
    <Scrubber
      bifParser={player.bifParser}
      currentTime={player.currentTime}
      disableAds={player.disableAds}
      dispatch={dispatch}
      duration={player.duration}
      hideTime={useNewStyles}
      midrollSlots={player.midrollSlots}
      onScrubbingComplete={actions.seek}
      onScrubbingStart={actions.stay}
      previewMatrices={player.previewMatrices}
      seekDistance={player.settings.seekDistance}
      useNewStyles={useNewStyles}
    />
  )
}

/** What each widget gets, or that it has nothing to say or to do now. */
export const WIDGETS = {
  [CONTROLS.CLOSE]: ({ actions, look }) => <Close {...look} onPress={actions.close} />,

  [CONTROLS.CLOSED_CAPTION]: ({ actions, look, player }) => (
    <ClosedCaption
      {...look}
      captions={player.currentVideo?.captions}
      closedCaptionVisible={player.closedCaptionVisible}
      onPress={actions.toggleCaptions}
    />
  ),

  [CONTROLS.DOCK]: ({ actions, facts, look }) =>
    facts.isWholeScreen ? null : <Dock {...look} onPress={actions.dock} />,

  [CONTROLS.FULLSCREEN]: ({ actions, look, player }) => (
    <Fullscreen {...look} fullscreen={player.fullscreen} onPress={actions.toggleFullscreen} />
  ),

  [CONTROLS.LIVE]: ({ facts, player }) =>
    facts.isLive ? <Live useNewStyles={player.settings.useNewStyles} /> : null,

  [CONTROLS.LOADER]: () => <Loader />,

  [CONTROLS.MVPD_PROVIDER]: ({ facts, player }) => {
    const { mvpdAuthentication, useNewStyles } = player.settings
    if (!facts.isLive || !mvpdAuthentication) return null
    return <MvpdProvider mvpdAuthentication={mvpdAuthentication} useNewStyles={useNewStyles} />
  },

  [CONTROLS.OPTIONS_MENU_CONTROL]: ({ actions, facts, look, player }) =>
    facts.isCasting || (facts.isLive && !player.currentVideo?.captions?.length) ? null : (
      <OptionsMenuControl {...look} onPress={actions.toggleOptionsMenu} />
    ),

  [CONTROLS.PIP]: ({ actions, facts, look }) =>
    facts.isWholeScreen ? null : <PipControl {...look} onPress={actions.enterPip} />,

  [CONTROLS.PLAY_PAUSE_STOP]: ({ actions, facts, look, player }) => (
    <PlayPauseStop
      {...look}
      live={facts.isLive}
      onPress={actions.togglePlaying}
      playing={player.playing}
    />
  ),

  [CONTROLS.REPLAY]: ({ actions, look }) => <Replay {...look} onPress={actions.replay} />,

  [CONTROLS.SCRUBBER]: (input) =>
    input.facts.isLive ? null : (
      // A drag that began in one video doesn't lead through the next.
      <TimeScrubber {...input} key={input.player.currentVideoIndex} />
    ),

  [CONTROLS.SEEK_BACKWARD]: ({ actions, facts, look }) =>
    facts.isSeekEnabled ? (
      <Seek {...look} distance={-facts.seekDistance} onPress={actions.seekBy} />
    ) : null,

  [CONTROLS.SEEK_FORWARD]: ({ actions, facts, look }) =>
    facts.isSeekEnabled ? (
      <Seek {...look} distance={facts.seekDistance} onPress={actions.seekBy} />
    ) : null,

  [CONTROLS.SKIP_BACKWARD]: ({ actions, facts, look }) =>
    facts.canSkip ? <Skip {...look} direction="backward" onPress={actions.skipBackward} /> : null,

  [CONTROLS.SKIP_FORWARD]: ({ actions, facts, look }) =>
    facts.canSkip ? <Skip {...look} direction="forward" onPress={actions.skipForward} /> : null,

  // A tap on the words is one on the picture.
  [CONTROLS.TITLE]: ({ facts, player }) => (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Title
        chromecastStatus={player.chromecastStatus}
        dockable={player.settings.dockable}
        fullscreen={player.fullscreen}
        isSmallContainer={facts.isSmallContainer}
        title={player.currentVideo?.title}
      />
    </View>
  ),

  [CONTROLS.VIZBEE]: () => <VizbeeCastIcon />,

  [CONTROLS.VOLUME]: ({ actions, look, player }) => (
    <Volume {...look} muted={player.muted} onPress={actions.toggleMuted} volume={player.volume} />
  ),

  /** Where and how long, in words. */
  playTime: ({ facts, player }) =>
    facts.isLive ? null : (
      <PlayTime
        currentTime={player.currentTime}
        duration={player.duration ?? 0}
        midrollSlots={player.midrollSlots}
      />
    ),
} satisfies Readonly<Record<string, (input: WidgetInput) => ReactNode>>

export type WidgetName = keyof typeof WIDGETS
