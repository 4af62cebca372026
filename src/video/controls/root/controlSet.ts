import type { StyleProp, ViewStyle } from 'react-native'
import type { ControlsFacts, ControlsInput } from './controlsFacts'
import type { WidgetInput, WidgetName } from './widgets'

/** A row of widgets, by their names. */
export interface ControlsRow {
  /** Applies to the row's own buttons, not to those of rows inside it. */
  readonly look?: WidgetInput['look']
  readonly style: StyleProp<ViewStyle>
  readonly testID?: string
  /** Widgets that are switched off are `false` or `undefined`. */
  readonly widgets: readonly (ControlsRow | WidgetName | false | undefined)[]
}

/** The rows of a player's controls, from top to bottom. */
export type ControlSet = readonly ControlsRow[]

/** The controls for one situation, and how they interact with the picture. */
export interface Arrangement {
  readonly arrange: (player: ControlsInput, facts: ControlsFacts) => ControlSet
  /** Dims the picture, or shows the poster instead if there is no picture. */
  readonly coversPicture?: boolean
  /** Taps next to the controls go to `TouchPanel`. */
  readonly hasTouchPanel?: boolean
  /** The controls are next to the picture and always visible. */
  readonly isAlwaysShown?: boolean
  /** "box-none": touches next to the controls reach the ad behind them. "box-only": none do. */
  readonly pointerEvents?: 'box-none' | 'box-only'
}
