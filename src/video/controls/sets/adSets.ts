import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import type { Arrangement } from '../root/controlSet'
import { EVEN, styles } from '../styles/controlsStyles'
import { dockCorner } from './dockCorner'

const { CONTROLS } = FRAMEWORK_TYPES

/** In a page an ad counts down, and can be made silent. */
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

/** On a television that plays its ads by itself, there is only the time to be told. */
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

/** Where an ad draws its own controls, the player can still be made small and silent. */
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

/** An ad in a corner can't be pressed, and neither can what lies under it. */
export const dockedAdControls: Arrangement = { arrange: () => [], pointerEvents: 'box-only' }
