/*
 * Draws the top of one section of the table: an optional title row, then a row of column titles
 * that sort when pressed. Two scroll directions meet here: `scrollOffset` follows the page and
 * serves to hold the column titles in view, while `offsetX` and `pinnedOffset` hold the first
 * cells sideways. The widths, the pinned distances and the split of the columns come from the same
 * helpers and props as in `TeamRow`, so a change to one of the two has to be made in the other to
 * keep titles above their figures.
 */
import { useMemo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { BelowFirstView } from '@/components/screenContainer/BelowFirstView'
import { FixedColumn } from '@/components/table/FixedColumn'
import { FixedRow } from '@/components/table/FixedRow'
import { Row } from '@/components/table/Row'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'
import { HeaderText } from './HeaderText'
import { SortHeader } from './SortHeader'
import {
  getPinnedShrink,
  getPinnedTravel,
  getStatColumns,
  type StandingsLook,
  type StandingsOrderStat,
  WIDTHS,
} from './standingsColumns'
import type { StandingsOrder } from './standingsOrder'

interface Props {
  /**
   * Swaps the `rank` column, 56 wide, for the `place` column, 80 wide, and sorts by that key
   * instead.
   */
  readonly final: boolean
  /** 0 without logos. */
  readonly logoWidth: number
  readonly look: StandingsLook
  readonly onSort: (stat: StandingsOrderStat) => void
  readonly order: StandingsOrder
  /** Sideways scroll position of the table. */
  readonly offsetX: AnimatedNumber
  /** `offsetX`, counted from the point where the first cells are fixed. */
  readonly pinnedOffset: AnimatedNumber
  /** Scroll position of the page, from the table's top. Without it the header scrolls away. */
  readonly scrollOffset: AnimatedNumber | undefined
  /** Number of columns that are drawn first. */
  readonly statsInView: number
  /**
   * Width of the team's name before the table is scrolled, without the logo.
   */
  readonly teamWidth: number
  /** The division's title. */
  readonly title: string
}

/**
 * Both the drawn height of the title and the distance taken off the scroll position, which have to
 * agree.
 */
const TITLE_HEIGHT = 40

/** The titles of the columns, below the title of the division. */
export const StandingsHeader = ({ final, look, offsetX, onSort, order, ...props }: Props) => {
  const { logoWidth, pinnedOffset, scrollOffset, statsInView, teamWidth, title } = props
  // The column titles start below the section's title, so they reach the top that much later: at a
  // scroll position of 100, their row gets 60 with a title and 100 without one. The memo keeps a
  // render from building a new animated node. Without a `scrollOffset` the result is undefined
  // too.
  const rowOffset = useMemo(
    () => scrollOffset && Animated.subtract(scrollOffset, title ? TITLE_HEIGHT : 0),
    [scrollOffset, title],
  )
  // The key of a column is also what it sorts by, so a press on 'Pts For' calls `onSort` with
  // `ptsFor`.
  const stats = getStatColumns(look).map(({ header, key }) => (
    <SortHeader
      key={key}
      onSort={onSort}
      order={order}
      stat={key}
      title={header}
      width={WIDTHS.stat}
    />
  ))
  // The section's title follows `offsetX`, so it is held from the start of a sideways scroll. The
  // column titles follow `pinnedOffset`, which counts only from the point where the first cells
  // are fixed.
  return (
    <>
      {title ? (
        <Row role="row">
          <FixedColumn scrollOffset={offsetX} shadow={false}>
            <View role="rowheader" style={styles.title}>
              <Text style={styles.titleText}>{title}</Text>
            </View>
          </FixedColumn>
        </Row>
      ) : null}
      <FixedRow scrollOffset={rowOffset}>
        <Row role="row">
          <FixedColumn
            contentShrink={getPinnedShrink(teamWidth)}
            offset={getPinnedTravel(teamWidth, look)}
            scrollOffset={pinnedOffset}
          >
            {look.showRankChange ? <View role="cell" style={styles.rankChange} /> : null}
            <SortHeader
              align="center"
              onSort={onSort}
              order={order}
              stat={final ? 'place' : 'rank'}
              title={final ? 'Final Rank' : 'Rank'}
              width={WIDTHS[final ? 'place' : 'rank']}
            />
            <View
              role="columnheader"
              // The logos' column has no title.
              style={[styles.team, { paddingLeft: logoWidth + 8, width: logoWidth + teamWidth }]}
            >
              <HeaderText title="Team" />
            </View>
          </FixedColumn>
          {stats.slice(0, statsInView)}
          <BelowFirstView>{stats.slice(statsInView)}</BelowFirstView>
        </Row>
      </FixedRow>
    </>
  )
}

const styles = StyleSheet.create({
  title: { height: TITLE_HEIGHT, justifyContent: 'flex-end', paddingHorizontal: 8 },
  titleText: { ...LETTERING.label, color: COLORS.SCORPION },
  rankChange: { width: WIDTHS.rankChange },
  team: { height: 48, justifyContent: 'center' },
})
