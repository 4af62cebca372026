import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import { VIDEO_TITLE } from '../../framework/testIds'
import type { ControlSet, ControlsRow } from '../root/controlSet'
import type { ControlsFacts, ControlsInput } from '../root/controlsFacts'
import { bar, styles } from '../styles/controlsStyles'

const { CONTROLS } = FRAMEWORK_TYPES

/** Who always watches on the whole screen has no use for its button. */
const hasFullscreen = ({ audio, largeAudio, settings }: ControlsInput) =>
  (audio || settings.inline || !settings.lockedLandscape) &&
  !settings.hideFullScreenControl &&
  !largeAudio

/** Their row spaces them. */
const EVEN = { iconSize: 24, style: {} } as const

const choices = (player: ControlsInput) => [
  CONTROLS.VOLUME,
  CONTROLS.CLOSED_CAPTION,
  CONTROLS.OPTIONS_MENU_CONTROL,
  hasFullscreen(player) && CONTROLS.FULLSCREEN,
]

const timeline = (player: ControlsInput): ControlsRow => ({
  style: styles.timelineControls,
  widgets: [
    CONTROLS.LIVE,
    CONTROLS.MVPD_PROVIDER,
    CONTROLS.SCRUBBER,
    { look: EVEN, style: styles.timelineButtons, widgets: choices(player) },
  ],
})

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
        { look: EVEN, style: bar.controlsRight, widgets: choices(player) },
      ],
    },
  ],
})

/** All that a viewer can do with a video. */
export const fullControls = (player: ControlsInput, facts: ControlsFacts): ControlSet => {
  const { dockable, useNewStyles, ...offered } = player.settings
  return [
    {
      style: [
        styles.informationControls,
        useNewStyles && styles.newInformationControls,
        useNewStyles && facts.isLive && styles.newInformationControlsLive,
      ],
      testID: VIDEO_TITLE,
      widgets: [
        dockable &&
          !offered.lockedLandscape && {
            look: EVEN,
            style: styles.dockWrapper,
            widgets: [CONTROLS.DOCK],
          },
        CONTROLS.TITLE,
        {
          style: styles.topIconControlsWrapper,
          widgets: [
            offered.enableChromecast && CONTROLS.VIZBEE,
            offered.showPipButton && CONTROLS.PIP,
            dockable && CONTROLS.CLOSE,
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
    useNewStyles ? bottomBar(player, facts) : timeline(player),
  ]
}
