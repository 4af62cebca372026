/*
 * Renders two columns in windows of various widths and compares the styles they end up with. The
 * window comes from a `LayoutContext` value, so no real screen size matters.
 */
import { render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { StyleSheet, Text } from 'react-native'
import { formFactorOf, LayoutContext } from '../layout/LayoutProvider'
import { Column } from './Column'
import { Columns } from './Columns'

const SIDE_BY_SIDE = [{ flex: 1 }, { flex: 1 }]
/**
 * Without `flex: 1`, stacked columns keep at least the height of their content.
 */
const STACKED = [{ flexGrow: 1 }, { flexGrow: 1 }]

// 767 and 768 lie on either side of the tablet breakpoint, which itself counts as wide enough. In
// the `mainDetail` cases the first column asks for 600 but gets the fixed 448 when side by side.
test.each<[string, number, Omit<ComponentProps<typeof Columns>, 'children'>, object[]]>([
  ['stacked in a window narrower than a tablet', 767, {}, STACKED],
  ['side by side in a window as wide as a tablet', 768, {}, SIDE_BY_SIDE],
  ['stacked if narrower than `collapseBelow`', 1199, { collapseBelow: 'desktop' }, STACKED],
  ['side by side if `collapseBelow` is false', 300, { collapseBelow: false }, SIDE_BY_SIDE],
  ['a main and a detail column', 1024, { mode: 'mainDetail' }, [{ maxWidth: 448 }, { flex: 1 }]],
  ['stacked in a narrow window, even with a main column', 600, { mode: 'mainDetail' }, STACKED],
])('columns are %s', (_name, width, props, styles) => {
  const window = { height: 800, width }
  render(
    <LayoutContext value={{ formFactor: formFactorOf(window), isTablet: true, window }}>
      <Columns {...props}>
        {null}
        <Column maxWidth={props.mode ? 600 : undefined}>
          <Text>Lineup</Text>
        </Column>
        <Column>
          <Text>Waivers</Text>
        </Column>
      </Columns>
    </LayoutContext>,
  )
  // The `null` child above must not count as a column, or "Lineup" would not have index 0 and
  // would lose its main width.
  const columns = ['Lineup', 'Waivers'].map((text) => screen.getByText(text).parent?.parent)
  expect(columns.map((column) => StyleSheet.flatten(column?.props.style))).toEqual(styles)
})
