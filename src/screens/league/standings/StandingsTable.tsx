import { type ComponentProps, Fragment, memo, useContext, useDeferredValue, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { FixedColumn } from '@/components/table/FixedColumn'
import { Row } from '@/components/table/Row'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'
import { keptView } from '@/store/keptView'
import { memoize } from '@/util/memoize'
import { SidewaysScroll } from './SidewaysScroll'
import { StandingsHeader } from './StandingsHeader'
import {
  countStatsInView,
  getPinnedTravel,
  getPinnedWidth,
  getTeamWidths,
} from './standingsColumns'
import { getOutOfPlayoffsText, sortStandings, useStandingsOrder } from './standingsOrder'
import {
  type StandingsLeague,
  type StandingsPhase,
  type StandingsRow,
  shapeStandings,
} from './standingsRows'
import type { PressedTeam } from './TeamCell'
import { TeamRow } from './TeamRow'

interface Props extends StandingsLeague, StandingsPhase {
  /** How much narrower the table is than the screen. */
  readonly margins?: number
  /** Scroll position of the page, from the table's top. Without it the header scrolls away. */
  readonly scrollOffset?: AnimatedNumber | undefined
  readonly onTeamRowPress?: ((team: PressedTeam) => void) | undefined
}

/** The league's table. A press on a header sorts it by that column. */
export const StandingsTable = memo((props: Props) => {
  const { margins = 0, onTeamRowPress, scrollOffset, ...source } = props
  const [shape] = useState(() => keptView(shapeStandings))
  const [offsetX] = useState(() => new Animated.Value(0))
  const [subtract] = useState(() => memoize(Animated.subtract))
  const { window } = useContext(LayoutContext)
  const { order, sortBy } = useStandingsOrder(source)
  const { final } = source
  const standings = shape(source)
  const { look, sections } = standings
  const outOfPlayoffs = getOutOfPlayoffsText(standings, source, order)
  const { logoWidth, teamWidth } = getTeamWidths(window.width - margins, final, look)
  const shared = {
    final,
    logoWidth,
    look,
    pinnedOffset: subtract(offsetX, getPinnedTravel(teamWidth, look)),
    statsInView: countStatsInView(window.width),
    teamWidth,
  }
  return (
    <SidewaysScroll offset={offsetX} pinnedWidth={getPinnedWidth(final, logoWidth)}>
      <View role="table" style={styles.table}>
        {sections.map(({ data, sectionTitle }, index) => (
          // The first section stays when the tab changes, so that all its rows are drawn at once.
          <Fragment key={index === 0 ? '' : sectionTitle}>
            <StandingsHeader
              {...shared}
              offsetX={offsetX}
              onSort={sortBy}
              order={order}
              // Only the first header stays in view, because all sections have the same columns.
              scrollOffset={index === 0 ? scrollOffset : undefined}
              title={sectionTitle}
            />
            <TeamRows
              {...shared}
              offsetX={offsetX}
              onPress={onTeamRowPress}
              orderStat={order.orderStat}
              outOfPlayoffs={outOfPlayoffs}
              rows={sortStandings(data, order)}
            />
          </Fragment>
        ))}
      </View>
    </SidewaysScroll>
  )
})

interface RowsProps extends Omit<ComponentProps<typeof TeamRow>, 'isStriped' | 'row'> {
  /** Sideways scroll position of the table. */
  readonly offsetX: AnimatedNumber
  /** Text of the line above the best team outside of the playoffs. Empty if there is no line. */
  readonly outOfPlayoffs: string
  readonly rows: readonly StandingsRow[]
}

/** Number of rows that are visible on a phone at first. The others are drawn later. */
const FIRST_ROWS = 7

const TeamRows = ({ offsetX, outOfPlayoffs, rows, ...shared }: RowsProps) => {
  const isWhole = useDeferredValue(true, false)
  const firstOut = outOfPlayoffs && rows.find(({ showOutRankBadge }) => showOutRankBadge)
  return (isWhole ? rows : rows.slice(0, FIRST_ROWS)).map((row, place) => (
    <Fragment key={row.id || row.name}>
      {row === firstOut ? <OutOfPlayoffs offsetX={offsetX}>{outOfPlayoffs}</OutOfPlayoffs> : null}
      <TeamRow {...shared} isStriped={place % 2 === 1} row={row} />
    </Fragment>
  ))
}

interface OutProps {
  readonly children: string
  /** Sideways scroll position of the table. */
  readonly offsetX: AnimatedNumber
}

/** The line between the teams in the playoffs and the others. */
const OutOfPlayoffs = ({ children, offsetX }: OutProps) => (
  <Row role="row">
    <FixedColumn scrollOffset={offsetX} shadow={false}>
      <View role="cell" style={styles.out}>
        <Text style={styles.outText}>{children}</Text>
      </View>
    </FixedColumn>
  </Row>
)

const styles = StyleSheet.create({
  table: { backgroundColor: COLORS.WHITE, flexGrow: 1 },
  out: { paddingHorizontal: 8, paddingVertical: 4 },
  outText: { ...LETTERING.strongCaption, color: COLORS.SCORPION },
})
