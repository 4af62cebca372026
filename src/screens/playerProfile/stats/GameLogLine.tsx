import type { PropsWithChildren, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FixedColumn } from '@/components/table/FixedColumn'
import { Row } from '@/components/table/Row'
import { FIXED_COLUMN_DELTA, type TableScroll } from './gameLogScroll'
import { CELL_HEIGHT, FIXED_COLUMN_WIDTH_EXPANDED } from './gameLogStyles'

interface Props {
  /** The first cell, which stays in view while the children scroll beneath it. */
  readonly first: ReactNode
  readonly firstRole: 'columnheader' | 'rowheader'
  readonly scroll: TableScroll
  /** For screen readers, if the texts of the first cell don't read well one after the other. */
  readonly firstLabel?: string
  readonly shaded?: boolean
}

/** A row of the game log. */
export const GameLogLine = (props: PropsWithChildren<Props>) => (
  <Row even={props.shaded} role="row">
    <FixedColumn
      contentShrink={FIXED_COLUMN_DELTA}
      even={props.shaded}
      scrollOffset={props.scroll.columnOffset}
    >
      <View aria-label={props.firstLabel} role={props.firstRole} style={styles.first}>
        {props.first}
      </View>
    </FixedColumn>
    {props.children}
  </Row>
)

const styles = StyleSheet.create({
  first: {
    alignItems: 'center',
    flexDirection: 'row',
    height: CELL_HEIGHT,
    width: FIXED_COLUMN_WIDTH_EXPANDED,
  },
})
