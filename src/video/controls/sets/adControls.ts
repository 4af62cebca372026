/*
 * Builds the rows of an ad's controls from the player's settings and from whether the stream is
 * live. The top row holds the dock corner and the icons, "Skip Ad" has a row of its own, and the
 * last row sets the time left against the buttons. A control that doesn't apply leaves `false` in
 * its place in the list.
 */
import { StyleSheet } from 'react-native'
import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import type { Arrangement } from '../root/controlSet'
import { EVEN, styles } from '../styles/controlsStyles'
import { dockCorner } from './dockCorner'

const { CONTROLS } = FRAMEWORK_TYPES

/**
 * This app's controls for ads, except on televisions: the time left, "Skip Ad" once allowed,
 * "Learn More" and the usual buttons.
 */
export const adControls: Arrangement = {
  arrange: ({ settings }, { isLive }) => {
    const { hideFullScreenControl, inline, lockedLandscape } = settings
    // For a live stream without `enableLiveStop`, the whole nested row with the play button
    // becomes `false`, so its special look goes with it.
    return [
      {
        style: styles.informationControls,
        widgets: [
          dockCorner(settings),
          {
            style: styles.topIconControlsWrapper,
            widgets: [CONTROLS.LOADER, !inline && CONTROLS.CLOSE],
          },
        ],
      },
      { style: own.skip, widgets: [CONTROLS.SKIP_AD] },
      {
        style: [styles.adControls, own.row],
        widgets: [
          { style: own.about, widgets: [CONTROLS.AD_DURATION, CONTROLS.LEARN_MORE] },
          {
            look: EVEN,
            style: own.about,
            widgets: [
              (settings.enableLiveStop || !isLive) && {
                look: { iconSize: 24, style: own.glyph },
                style: null,
                widgets: [CONTROLS.PLAY_PAUSE_STOP],
              },
              CONTROLS.VOLUME,
              !hideFullScreenControl && !lockedLandscape && CONTROLS.FULLSCREEN,
            ],
          },
        ],
      },
    ]
  },
  pointerEvents: 'box-none',
}

/**
 * Initialised after `adControls`, which works because `arrange` reads it only when called. Calling
 * `arrange` while this module loads would throw.
 */
const own = StyleSheet.create({
  about: { alignItems: 'center', flexDirection: 'row', gap: 16 },
  /** As small as its neighbours, but with the usual touch area. */
  glyph: { backgroundColor: 'transparent', margin: -12 },
  row: { alignItems: 'center' },
  skip: { alignItems: 'flex-end', paddingHorizontal: 16 },
})
