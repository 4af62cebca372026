/*
 * Lays out a television's controls as a title row, a playback row and a timeline row, followed by
 * whatever rows `drawerRows` returns for the player. The three fixed rows go through one helper,
 * which gives them the same look.
 */
import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import { VIDEO_TITLE } from '../../framework/testIds'
import { drawerRows } from '../drawer/drawerRows'
import type { Arrangement, ControlsRow } from '../root/controlSet'
import { styles } from '../styles/controlsStyles'
import { perfectSize } from '../television/perfectSize'

const { CONTROLS } = FRAMEWORK_TYPES

/**
 * Computed once, when the module loads, and shared by the rows.
 */
const LOOK = { iconSize: perfectSize(40), isForTelevision: true } as const

const row = (style: ControlsRow['style'], widgets: ControlsRow['widgets']): ControlsRow => ({
  look: LOOK,
  style,
  widgets,
})

/** The controls on televisions. */
export const ctvControls: Arrangement = {
  // The guide's button needs both the setting and a live stream. A live stream has no play button
  // unless `enableLiveStop` is set.
  arrange: (player, { isLive }) => [
    {
      ...row(styles.ctvInformationControls, [
        CONTROLS.TITLE,
        player.settings.shouldShowContentGuide && isLive && CONTROLS.CONTENT_GUIDE,
        CONTROLS.CLOSED_CAPTION,
      ]),
      testID: VIDEO_TITLE,
    },
    row(styles.ctvPlaybackControls, [
      CONTROLS.SKIP_BACKWARD,
      CONTROLS.SEEK_BACKWARD,
      (player.settings.enableLiveStop || !isLive) && CONTROLS.PLAY_PAUSE_STOP,
      CONTROLS.SEEK_FORWARD,
      CONTROLS.SKIP_FORWARD,
      CONTROLS.LOADER,
    ]),
    row(styles.ctvTimelineControls, [CONTROLS.LIVE, CONTROLS.MVPD_PROVIDER, CONTROLS.SCRUBBER]),
    ...drawerRows(player),
  ],
  coversPicture: true,
}
