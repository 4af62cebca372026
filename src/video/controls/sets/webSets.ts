/*
 * Defines two compact strips, one for small audio and one for a docked player. Both place a row of
 * buttons and a thin progress row as separate entries, and take their measures from `stripStyles`.
 */
import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import type { Arrangement } from '../root/controlSet'
import { dockedStyles, webAudioStyles } from '../styles/stripStyles'

const { CONTROLS } = FRAMEWORK_TYPES

/**
 * Shared by both arrangements, so it must not be changed in place.
 */
const PROGRESS = [CONTROLS.PROGRESS_INDICATOR]

/** Audio in a small strip of a page. */
export const webAudioControls: Arrangement = {
  arrange: (_player, { isSmallContainer }) => {
    // Picks one of two ready-made style sheets; nothing is created on this call.
    const styles = webAudioStyles(isSmallContainer)
    // The look for the row's own buttons. Volume is nested in a row with a different look, since
    // its style has a margin but no fixed size.
    const button = { iconSize: 24, style: styles.controlsItem }
    return [
      {
        look: button,
        style: styles.audioControls,
        widgets: [
          { style: styles.poster, widgets: [CONTROLS.MEDIA_DETAILS] },
          { look: { iconSize: 24, style: styles.volume }, style: null, widgets: [CONTROLS.VOLUME] },
          CONTROLS.SEEK_BACKWARD,
          CONTROLS.PLAY_PAUSE_STOP,
          CONTROLS.SEEK_FORWARD,
        ],
      },
      { style: styles.progressIndicator, widgets: PROGRESS },
    ]
  },
}

/**
 * For the platform "web": a docked player as wide as the window. This app never shows these
 * controls: its platform is "android", even in browsers.
 */
export const dockedControlsMobileWeb: Arrangement = {
  arrange: ({ adShowing, audio, largeAudio, settings }, { isLive }) => {
    // An ad rules out the button even if `enableLiveStop` is set. Without an ad, a recorded video
    // has it, and a live stream needs that setting.
    const canStop = !adShowing && (settings.enableLiveStop || !isLive)
    return [
      {
        style: dockedStyles.posterImageWrapper,
        widgets: [(audio || largeAudio) && CONTROLS.MEDIA_DETAILS],
      },
      {
        look: { iconSize: 24, style: dockedStyles.controlsItem },
        style: dockedStyles.dockedControlsWrapper,
        widgets: [
          {
            look: { style: dockedStyles.titleText },
            style: dockedStyles.title,
            widgets: [CONTROLS.TITLE],
          },
          CONTROLS.VOLUME,
          canStop && CONTROLS.PLAY_PAUSE_STOP,
          CONTROLS.CLOSE,
        ],
      },
      { style: dockedStyles.progressIndicator, widgets: PROGRESS },
    ]
  },
  isAlwaysShown: true,
}
