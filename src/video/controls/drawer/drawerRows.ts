import { StyleSheet } from 'react-native'
import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import type { ControlSet } from '../root/controlSet'
import type { ControlsInput } from '../root/controlsFacts'
import { peekHeightOf } from './drawerProps'

/** At the foot of a set of controls: room for what looks out of a drawer, and the drawer itself. */
export const drawerRows = ({
  isDocked,
  settings: { renderDrawerControl },
}: ControlsInput): ControlSet =>
  renderDrawerControl && !isDocked
    ? [
        { style: { height: peekHeightOf(renderDrawerControl) }, widgets: [] },
        { style: styles.layer, widgets: [FRAMEWORK_TYPES.CONTROLS.DRAWER] },
      ]
    : []

// Nothing of the closed drawer shows below the picture.
const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' } })
