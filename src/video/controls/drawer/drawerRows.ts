import { StyleSheet } from 'react-native'
import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import type { ControlSet } from '../root/controlSet'
import type { ControlsInput } from '../root/controlsFacts'
import { peekHeightOf } from './drawerProps'

/**
 * The last rows of a control set: space for the visible part of the closed drawer, and the drawer.
 */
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

// `overflow: 'hidden'` cuts off the part of the closed drawer below the picture.
const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' } })
