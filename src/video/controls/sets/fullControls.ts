/*
 * Arranges the controls of an ordinary player from its settings and the current facts, such as
 * whether the stream is live. The top and middle rows are common to both designs; `useNewStyles`
 * then decides between one bar at the lower edge and a timeline with buttons beside it. Both end
 * in the same list of buttons. The caption panel and the drawer's rows come last.
 */
import { StyleSheet } from 'react-native'
import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import { VIDEO_TITLE } from '../../framework/testIds'
import { drawerRows } from '../drawer/drawerRows'
import type { Arrangement, ControlSet, ControlsRow } from '../root/controlSet'
import type { ControlsFacts, ControlsInput } from '../root/controlsFacts'
import { bar, EVEN, styles } from '../styles/controlsStyles'
import { dockCorner } from './dockCorner'

const { CONTROLS } = FRAMEWORK_TYPES

/** A player that always fills the screen needs no button for it. */
const hasFullscreen = ({ audio, largeAudio, settings }: ControlsInput) =>
  (audio || settings.inline || !settings.lockedLandscape) &&
  !settings.hideFullScreenControl &&
  !largeAudio

/** The scrubber is just above these buttons, and gets the touches in between. */
const BELOW_LINE = { ...EVEN, isBelowLine: true } as const

/**
 * On the platform "web", a full-screen player has no "Close" unless it is pinned: the user first
 * returns to the page.
 */
const canClose = ({ fullscreen, platform, settings: { dockable, pinned } }: ControlsInput) =>
  pinned || (dockable && !(fullscreen && platform === 'web'))

/** Without the options menu, users with a mouse choose caption styles in a separate panel. */
const hasCaptionPanel = ({ operatedBy, settings }: ControlsInput) =>
  settings.enablePlaybackRateControls === false && !settings.useNewStyles && operatedBy === 'mouse'

/**
 * An unset `enablePlaybackRateControls` counts as on, hence the comparison with `false`. The
 * button for caption styles depends on the same test as the panel in `arrange`; if the two
 * differed, there could be a button without its panel.
 */
const choices = (player: ControlsInput) => [
  CONTROLS.VOLUME,
  CONTROLS.CLOSED_CAPTION,
  player.settings.enablePlaybackRateControls !== false && CONTROLS.OPTIONS_MENU_CONTROL,
  hasCaptionPanel(player) && CONTROLS.CLOSED_CAPTION_STYLES,
  hasFullscreen(player) && CONTROLS.FULLSCREEN,
]

/**
 * The scrubber stays in this row for live streams too, unlike in `bottomBar`. A small container
 * only narrows the gaps, from 16 to 8 in the row and to 12 between the buttons.
 */
const timeline = (player: ControlsInput, { isSmallContainer }: ControlsFacts): ControlsRow => ({
  style: [styles.timelineControls, isSmallContainer && styles.smallTimelineControls],
  widgets: [
    CONTROLS.LIVE,
    CONTROLS.MVPD_PROVIDER,
    CONTROLS.SCRUBBER,
    {
      look: EVEN,
      style: [styles.timelineButtons, isSmallContainer && styles.smallTimelineButtons],
      widgets: choices(player),
    },
  ],
})

/**
 * A live stream has no scrubber here. That saves its height of 8 and its margin of 8, so the bar
 * shrinks from 72 to 56.
 */
const bottomBar = (player: ControlsInput, { isLive }: ControlsFacts): ControlsRow => ({
  style: [bar.container, isLive && bar.containerLive],
  widgets: [
    !isLive && { style: bar.scrubberWrapper, widgets: [CONTROLS.SCRUBBER] },
    {
      style: bar.controlRow,
      widgets: [
        {
          style: bar.durationWrapper,
          widgets: ['playTime', CONTROLS.LIVE, CONTROLS.MVPD_PROVIDER],
        },
        { look: BELOW_LINE, style: bar.controlsRight, widgets: choices(player) },
      ],
    },
  ],
})

const arrange = (player: ControlsInput, facts: ControlsFacts): ControlSet => {
  const { useNewStyles, ...offered } = player.settings
  // Later styles win: for a live stream in the new design the top row's basis is 56, not 72, which
  // matches the height of `bottomBar`. Change these heights together, or the middle row is no
  // longer centred.
  return [
    {
      style: [
        styles.informationControls,
        useNewStyles && styles.newInformationControls,
        useNewStyles && facts.isLive && styles.newInformationControlsLive,
      ],
      testID: VIDEO_TITLE,
      widgets: [
        dockCorner(player.settings),
        CONTROLS.TITLE,
        {
          style: styles.topIconControlsWrapper,
          widgets: [
            offered.enableChromecast && CONTROLS.VIZBEE,
            offered.showPipButton && CONTROLS.PIP,
            canClose(player) && CONTROLS.CLOSE,
          ],
        },
      ],
    },
    {
      style: [styles.playbackControls, useNewStyles && styles.newPlaybackControls],
      widgets: [
        CONTROLS.SKIP_BACKWARD,
        CONTROLS.SEEK_BACKWARD,
        (offered.enableLiveStop || !facts.isLive) && CONTROLS.PLAY_PAUSE_STOP,
        !offered.loop && CONTROLS.REPLAY,
        CONTROLS.SEEK_FORWARD,
        CONTROLS.SKIP_FORWARD,
        CONTROLS.LOADER,
      ],
    },
    useNewStyles ? bottomBar(player, facts) : timeline(player, facts),
    ...(hasCaptionPanel(player)
      ? [{ style: StyleSheet.absoluteFill, widgets: ['captionStyles' as const] }]
      : []),
    ...drawerRows(player),
  ]
}

export const fullControls: Arrangement = { arrange, coversPicture: true, hasTouchPanel: true }
