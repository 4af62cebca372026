import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import type { Arrangement } from '../root/controlSet'
import { EVEN, styles } from '../styles/controlsStyles'
import { dockCorner } from './dockCorner'

const { CONTROLS } = FRAMEWORK_TYPES

/**
 * For the platform "web": the time left, and mute. This app never shows them: its platform is
 * "android", even in browsers.
 */
export const webAdControls: Arrangement = {
  arrange: () => [
    { style: styles.informationControls, widgets: [] },
    {
      look: EVEN,
      style: styles.adControls,
      widgets: [CONTROLS.AD_DURATION, CONTROLS.VOLUME],
    },
  ],
  hasTouchPanel: true,
  pointerEvents: 'box-none',
}

/** On televisions: only the time left. */
export const basicAdControls: Arrangement = {
  arrange: () => [
    { style: styles.informationControls, widgets: [] },
    {
      look: { isForTelevision: true },
      style: styles.adControls,
      widgets: [CONTROLS.AD_DURATION],
    },
  ],
  pointerEvents: 'box-none',
}

/** On iOS, where ads have their own controls: the player can still be docked and muted. */
export const dockOnlyAdControls: Arrangement = {
  arrange: ({ settings }) => [
    {
      style: styles.informationControls,
      widgets: [dockCorner(settings)],
    },
    { look: EVEN, style: [styles.adControls, styles.atEnd], widgets: [CONTROLS.VOLUME] },
  ],
  pointerEvents: 'box-none',
}

/** While the controls are hidden, as in picture-in-picture: the ad can't be pressed. */
export const dockedAdControls: Arrangement = { arrange: () => [], pointerEvents: 'box-only' }
