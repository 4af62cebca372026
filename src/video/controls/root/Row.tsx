/*
 * Draws a row from its widget list, calling itself for nested rows with the same `input`, and
 * asking `isWidgetShown` before it looks up a named widget in `WIDGETS`.
 */
import { Fragment } from 'react'
import { View } from 'react-native'
import type { ControlsRow } from './controlSet'
import { isWidgetShown } from './shownWidgets'
import { WIDGETS, type WidgetInput } from './widgets'

interface Props {
  readonly input: Omit<WidgetInput, 'look'>
  readonly row: ControlsRow
}

export const Row = ({ input, row: { look = {}, style, testID, widgets } }: Props) => (
  <View pointerEvents="box-none" style={style} testID={testID}>
    {widgets.map((widget, place) => {
      if (!widget) return null
      if (typeof widget === 'object') {
        // biome-ignore lint/suspicious/noArrayIndexKey: rows keep their order.
        return <Row input={input} key={place} row={widget} />
      }
      if (!isWidgetShown(widget, input.player)) return null
      // The name serves as the key, so a row can't list the same widget twice.
      return <Fragment key={widget}>{WIDGETS[widget]({ ...input, look })}</Fragment>
    })}
  </View>
)
