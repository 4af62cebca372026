import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import type { ControlsRow } from '../root/controlSet'
import { EVEN, styles } from '../styles/controlsStyles'
import type { ControlsSettings } from './controlsSettings'

/** The dock button in the upper left corner, if the player can be docked. */
export const dockCorner = ({ dockable, lockedLandscape }: ControlsSettings): ControlsRow | false =>
  Boolean(dockable && !lockedLandscape) && {
    look: EVEN,
    style: styles.dockWrapper,
    widgets: [FRAMEWORK_TYPES.CONTROLS.DOCK],
  }
