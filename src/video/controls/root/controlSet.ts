import type { StyleProp, ViewStyle } from 'react-native'
import type { ControlsFacts, ControlsInput } from './controlsFacts'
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

/** The controls of one situation, and how they lie over the picture. */
export interface Arrangement {
  readonly arrange: (player: ControlsInput, facts: ControlsFacts) => ControlSet
  /** The picture is dimmed behind them, or gives way to the poster of what isn't seen here. */
  readonly coversPicture?: boolean
  /** A tap beside them is for the player. */
  readonly hasTouchPanel?: boolean
  /** They have a place beside the picture, and never leave it. */
  readonly isAlwaysShown?: boolean
  /** Whether an ad below them hears a touch beside them, or nothing below hears any. */
  readonly pointerEvents?: 'box-none' | 'box-only'
}
