/*
 * Maps each control's name to a function that draws it. All these functions take the same input,
 * made up of the player's state, facts about it, the actions to call and the look of the buttons,
 * and pick from it the props that their component needs. Where a widget has a condition, such as
 * seeking being enabled, the condition is tested here, so a caller can go through a list of names
 * without knowing the rules. The functions keep no state; the scrubber needs a hook and therefore
 * has a component of its own.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import { OptionsMenuEnum } from '../../framework/playerState'
import { Loader } from '../../Loader'
import type { ControlButtonProps } from '../buttons/ControlButton'
import { getProgress } from '../buttons/getProgress'
import { PlayPauseStop } from '../buttons/PlayPauseStop'
import { ProgressIndicator } from '../buttons/ProgressIndicator'
import { Replay } from '../buttons/Replay'
import { Seek } from '../buttons/Seek'
import { Skip } from '../buttons/Skip'
import { ClosedCaption } from '../captions/ClosedCaption'
import { ClosedCaptionMenu } from '../captions/ClosedCaptionMenu'
import { ClosedCaptionStyles } from '../captions/ClosedCaptionStyles'
import { ContentGuide } from '../drawer/ContentGuide'
import { Drawer } from '../drawer/Drawer'
import { AdDuration } from '../info/AdDuration'
import { LearnMore, SkipAd } from '../info/adButtons'
import { Live } from '../info/Live'
import { MediaDetails } from '../info/MediaDetails'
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

/**
 * One shape for all widgets, so that a caller can treat them alike. Each function destructures
 * just the parts it uses.
 */
export interface WidgetInput {
  readonly actions: ControlsActions
  /**
   * Conditions such as `isLive` and `isCasting`, worked out beforehand so that the widgets agree
   * on them.
   */
  readonly facts: ControlsFacts
  /** The look of the row's buttons. */
  readonly look: Omit<ControlButtonProps, 'onPress'>
  readonly player: ControlsInput
}

const { CONTROLS } = FRAMEWORK_TYPES

/** The scrubber. While it is dragged, `playTime` shows the time at its thumb. */
const TimeScrubber = ({ actions, facts, look, player }: WidgetInput) => {
  // A hook needs a component to run in, while the entries of `WIDGETS` are plain functions that
  // return elements.
  const dispatch = useDurationDispatch()
  // The new look never applies on television: `hideTime` and `useNewStyles` below are both false
  // there, whatever this setting says. Elsewhere the new look also removes the times beside the
  // line.
  const { useNewStyles } = player.settings
  return (
    <Scrubber
      bifParser={player.bifParser}
      currentTime={player.currentTime}
      disableAds={player.disableAds}
      dispatch={dispatch}
      duration={player.duration}
      hideTime={!look.isForTelevision && useNewStyles}
      isForTelevision={look.isForTelevision}
      isSmallContainer={facts.isSmallContainer}
      midrollSlots={player.midrollSlots}
      onScrubbingComplete={actions.seek}
      onScrubbingStart={actions.cancelHiding}
      previewMatrices={player.previewMatrices}
      seekDistance={player.settings.seekDistance}
      useNewStyles={!look.isForTelevision && useNewStyles}
    />
  )
}

/** How each widget is drawn; `null` hides it. */
export const WIDGETS = {
  [CONTROLS.AD_DURATION]: ({ look, player }) => (
    <AdDuration
      adCurrentTime={player.adCurrentTime}
      adDuration={player.adDuration}
      isForTelevision={look.isForTelevision}
    />
  ),

  [CONTROLS.CLOSE]: ({ actions, look }) => <Close {...look} onPress={actions.close} />,

  [CONTROLS.CLOSED_CAPTION]: ({ actions, look, player }) => (
    <ClosedCaption
      {...look}
      captions={player.currentVideo?.captions}
      closedCaptionVisible={player.closedCaptionVisible}
      onPress={actions.toggleCaptions}
    />
  ),

  // Hidden while casting, and when there is nothing to style: without a video or captions `length`
  // is undefined, and for an empty list it is 0, so both cases end in `null`.
  [CONTROLS.CLOSED_CAPTION_STYLES]: ({ actions, facts, look, player }) =>
    facts.isCasting || !player.currentVideo?.captions?.length ? null : (
      <ClosedCaptionMenu
        {...look}
        closedCaptionStylesVisible={player.closedCaptionStylesVisible}
        onPress={actions.toggleCaptionStyles}
      />
    ),

  // The press goes straight to the handler from the settings, not through `actions` as with the
  // other buttons.
  [CONTROLS.CONTENT_GUIDE]: ({ look, player }) => (
    <ContentGuide {...look} onPress={player.settings.onContentGuidePressed} />
  ),

  // Not offered while the player takes up the whole screen. `PIP` below follows the same rule.
  [CONTROLS.DOCK]: ({ actions, facts, look }) =>
    facts.isWholeScreen ? null : <Dock {...look} onPress={actions.dock} />,

  // Drawn only if the settings supply the drawer's content. Unlike the other widgets, this one
  // tells a television by `operatedBy` and not by `look`.
  [CONTROLS.DRAWER]: ({ actions, player }) => {
    const { isShowingContentGuide, renderDrawerControl } = player.settings
    if (!renderDrawerControl) return null
    return (
      <Drawer
        drawer={renderDrawerControl}
        isForTelevision={player.operatedBy === 'remote'}
        isShowingContentGuide={isShowingContentGuide}
        onToggleDrawer={actions.toggleDrawer}
        showDrawer={player.showDrawer}
      />
    )
  },

  [CONTROLS.FULLSCREEN]: ({ actions, look, player }) => (
    <Fullscreen {...look} fullscreen={player.fullscreen} onPress={actions.toggleFullscreen} />
  ),

  [CONTROLS.LEARN_MORE]: ({ actions, player }) =>
    player.adClickThroughUrl ? <LearnMore onPress={actions.learnMore} /> : null,

  [CONTROLS.LIVE]: ({ facts, look, player }) =>
    facts.isLive ? (
      <Live isForTelevision={look.isForTelevision} useNewStyles={player.settings.useNewStyles} />
    ) : null,

  [CONTROLS.LOADER]: () => <Loader />,

  [CONTROLS.MEDIA_DETAILS]: ({ player }) => (
    <MediaDetails imageSrc={player.currentVideo?.imageSrc} title={player.currentVideo?.title} />
  ),
  // Needs both a live video and `mvpdAuthentication`; if either is missing, nothing is drawn.
  [CONTROLS.MVPD_PROVIDER]: ({ facts, look, player }) => {
    const { mvpdAuthentication, useNewStyles } = player.settings
    if (!facts.isLive || !mvpdAuthentication) return null
    return (
      <MvpdProvider
        isForTelevision={look.isForTelevision}
        mvpdAuthentication={mvpdAuthentication}
        useNewStyles={useNewStyles}
      />
    )
  },

  // Casting hides the menu for all videos. Otherwise a live video needs captions to have one,
  // while a recorded video keeps its menu without them: with an empty caption list, live gives
  // `null` and recorded gives the button.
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

  // The result is spread, so its fields must be props of `ProgressIndicator`. When there is no
  // progress to show, `&&` returns the falsy value itself and no indicator is drawn.
  [CONTROLS.PROGRESS_INDICATOR]: ({ facts, player }) => {
    const progress = getProgress(player, facts.isLive)
    return progress && <ProgressIndicator {...progress} />
  },
  [CONTROLS.REPLAY]: ({ actions, look }) => <Replay {...look} onPress={actions.replay} />,

  // Live video has no scrubber. For other videos a changed `key` makes React unmount the old
  // `TimeScrubber` and mount a new one, which drops the drag's state; the cleanup in `Scrubber`
  // then also dispatches null.
  [CONTROLS.SCRUBBER]: (input) =>
    input.facts.isLive ? null : (
      // The `key` ends a drag when the next video starts.
      <TimeScrubber {...input} key={input.player.currentVideoIndex} />
    ),

  // Both seek buttons share `seekBy`, and the sign of `distance` tells them apart: with a
  // `seekDistance` of 10 this one gets -10 and the forward one 10.
  [CONTROLS.SEEK_BACKWARD]: ({ actions, facts, look }) =>
    facts.isSeekEnabled ? (
      <Seek {...look} distance={-facts.seekDistance} onPress={actions.seekBy} />
    ) : null,

  [CONTROLS.SEEK_FORWARD]: ({ actions, facts, look }) =>
    facts.isSeekEnabled ? (
      <Seek {...look} distance={facts.seekDistance} onPress={actions.seekBy} />
    ) : null,

  // The test is for undefined because 0 is a valid value that makes the ad skippable at once. With
  // a value of 5 the button is missing at 4.9 and appears at 5. An unknown `adCurrentTime` counts
  // as 0.
  [CONTROLS.SKIP_AD]: ({ actions, player: { adCurrentTime = 0, adSkippableAfter } }) =>
    adSkippableAfter !== undefined && adCurrentTime >= adSkippableAfter ? (
      <SkipAd onPress={actions.skipAd} />
    ) : null,

  // `canSkip` governs both directions, so the two skip buttons appear and disappear together.
  [CONTROLS.SKIP_BACKWARD]: ({ actions, facts, look }) =>
    facts.canSkip ? <Skip {...look} direction="backward" onPress={actions.skipBackward} /> : null,

  [CONTROLS.SKIP_FORWARD]: ({ actions, facts, look }) =>
    facts.canSkip ? <Skip {...look} direction="forward" onPress={actions.skipForward} /> : null,

  // `pointerEvents="none"` lets taps on the title through to the picture.
  [CONTROLS.TITLE]: ({ facts, look, player }) => (
    <View pointerEvents="none" style={styles.title}>
      <Title
        chromecastStatus={player.chromecastStatus}
        dockable={player.settings.dockable}
        fullscreen={player.fullscreen}
        isForTelevision={look.isForTelevision}
        // With a drawer the buttons are higher up, so there is room for one line only.
        isOneLine={facts.isSmallContainer && player.settings.renderDrawerControl !== undefined}
        isSmallContainer={facts.isSmallContainer}
        style={look.style}
        title={player.adShowing ? 'Ad' : player.currentVideo?.title}
      />
    </View>
  ),

  [CONTROLS.VIZBEE]: ({ player }) => <VizbeeCastIcon eventEmitter={player.eventEmitter} />,

  // The slider requires all four conditions: a mouse, a container that isn't small, no ad and a
  // player that isn't docked. Sliding cancels the hiding of the controls and its end schedules it
  // again, so the two callbacks belong together; with only the first, nothing here would start the
  // hiding again.
  [CONTROLS.VOLUME]: ({ actions, facts, look, player }) => (
    <Volume
      {...look}
      hasSlider={
        player.operatedBy === 'mouse' &&
        !facts.isSmallContainer &&
        !player.adShowing &&
        !player.isDocked
      }
      muted={player.muted}
      onPress={actions.toggleMuted}
      onSetVolume={actions.setVolume}
      onSlidingComplete={actions.scheduleHideControls}
      onSlidingStart={actions.cancelHiding}
      volume={player.volume}
    />
  ),

  /** The panel that `CLOSED_CAPTION_STYLES` opens. */
  captionStyles: ({ actions, player }) =>
    player.closedCaptionStylesVisible ? (
      <ClosedCaptionStyles
        closedCaptionStyles={player.closedCaptionStyles}
        enableTheoPlayer={player.settings.enableTheoPlayer}
        onClosedCaptionStylesChange={actions.setCaptionStyles}
        onOptionSelectionChange={(key = OptionsMenuEnum.MAIN) => actions.openOptionsPage(key)}
        // With this panel there is no options menu, so `currentOptionsMenu` holds the panel's page.
        optionSelection={player.currentOptionsMenu}
      />
    ) : null,

  /** The current time and the length, as text. */
  playTime: ({ facts, player }) =>
    facts.isLive ? null : (
      <PlayTime
        currentTime={player.currentTime}
        duration={player.duration ?? 0}
        midrollSlots={player.midrollSlots}
      />
    ),
} satisfies Readonly<Record<string, (input: WidgetInput) => ReactNode>>

/**
 * `satisfies` checks the entries above without widening the object's type, so this stays a union
 * of the actual keys. Annotating `WIDGETS` as a `Record<string, …>` would turn it into plain
 * `string`.
 */
export type WidgetName = keyof typeof WIDGETS

const styles = StyleSheet.create({ title: { flex: 1 } })
