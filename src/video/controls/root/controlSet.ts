import type { StyleProp, ViewStyle } from 'react-native'
import type { WidgetInput, WidgetName } from './widgets'

/** Widgets beside one another, by their names. */
export interface ControlsRow {
  /** Has all of its buttons drawn alike. */
  readonly look?: WidgetInput['look']
  readonly style: StyleProp<ViewStyle>
  readonly testID?: string
  /** What isn't offered is false. */
  readonly widgets: readonly (ControlsRow | WidgetName | false | undefined)[]
}

/** The arrangement of a player's controls, from its head to its foot. */
export type ControlSet = readonly ControlsRow[]
