/*
 * Draws the two header rows of the stats table: group titles above, sortable column titles below,
 * each row starting with a pinned cell over the player column. `columns` is the flat sequence of
 * all the groups' lists, so a group finds its columns by counting the entries of the groups before
 * it. The horizontal scroll offset arrives as an animated value and not as a changing prop, so
 * scrolling sideways needn't redraw the header.
 */
import { memo } from 'react'
import { View } from 'react-native'
import type { StatGroup } from '@/domain/stats/statGroups'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'
import type { ViewTrackingData } from '@/tracking/trackingData'
import { VeloraHeaderCell } from '../player/VeloraHeaderCell'
import { BelowFirstView } from '../screenContainer/BelowFirstView'
import { FixedColumn } from '../table/FixedColumn'
import { Row } from '../table/Row'
import { TableCell } from '../table/TableCell'
import { Text } from '../text/Text'
import { columnAt } from './columnAria'
import {
  getColumnsInBand,
  getGroupHeader,
  getStatHeader,
  getTotalWidth,
  PREMIUM_GROUP,
  type StatColumn,
} from './columnWidths'
import { SortButton } from './SortButton'
import {
  HEADER_ROW_HEIGHT,
  type PlayerColumnSize,
  statsTableStyles as styles,
} from './statsTableStyles'

interface Props {
  readonly analytics: Partial<ViewTrackingData> | undefined
  readonly groups: readonly StatGroup[]
  /**
   * Must hold one entry for each entry of the groups' lists, in the same order, or the group
   * titles no longer line up with their columns.
   */
  readonly columns: readonly StatColumn[]
  readonly columnOffset: AnimatedNumber
  readonly columnSize: PlayerColumnSize
  readonly isSorting: boolean | undefined
  readonly playerColumnHeader: string | undefined
  /** Title of the points column, such as "WEEK". */
  readonly pointsHeader: string
  readonly sortStatId: string
  readonly onSort: (statId: string) => void
  /** Width of the table's visible part. */
  readonly viewportWidth: number
}

/** The titles of the columns, which sort the table, below those of their groups. */
export const StatsTableHeader = memo((props: Props) => {
  const { columns, columnOffset, groups, isSorting, playerColumnHeader, sortStatId } = props
  // Finds the group by identity, so it must be an object from `groups`. After a group with one
  // column, the next group starts at 1.
  const startOf = (group: StatGroup) =>
    groups.slice(0, groups.indexOf(group)).reduce((sum, { list }) => sum + list.length, 0)
  const widthOf = (group: StatGroup) => {
    // Sums the final widths, including any widening. With columns of 54, 90 and 98, a second group
    // of two starts at 1 and is 90 + 98 = 188 wide.
    const start = startOf(group)
    return getTotalWidth(columns.slice(start, start + group.list.length))
  }
  // Index 0 belongs to the player column, so the stat columns are announced from index 1 on.
  const titles = columns.map(({ key, statId, width }, index) => (
    <View
      aria-sort={statId === sortStatId ? 'descending' : undefined}
      key={key}
      role="columnheader"
      {...columnAt(index + 1)}
    >
      <SortButton
        isSorted={statId === sortStatId}
        isSorting={isSorting}
        onSort={props.onSort}
        statId={statId}
        title={statId === 'pts' ? props.pointsHeader : getStatHeader(statId)}
        width={width}
      />
    </View>
  ))
  const { columnSize, viewportWidth } = props
  const { travel, width: playerWidth } = columnSize
  // Measured as if unscrolled. The columns in view are then an unbroken run from the first one, so
  // their number is also the index at which to split the titles. With a player column of 264, a
  // viewport of 450 and columns of 90, the left edges 264, 354 and 444 are in view, which gives 3.
  const inView = { offsetX: 0, viewportWidth }
  const shownFirst = getColumnsInBand(columns, playerWidth, inView).length
  return (
    <>
      <Row role="row">
        <FixedColumn offset={travel} scrollOffset={columnOffset}>
          <View style={[styles.playerHeader, { width: playerWidth }]} />
        </FixedColumn>
        {groups.map((group) => (
          <View
            key={group.title}
            role="columnheader"
            {...columnAt(startOf(group) + 1, group.list.length)}
          >
            <GroupHeader analytics={props.analytics} group={group} width={widthOf(group)} />
          </View>
        ))}
      </Row>
      <Row role="row">
        <FixedColumn offset={travel} scrollOffset={columnOffset}>
          <View
            role={playerColumnHeader ? 'columnheader' : 'cell'}
            style={[styles.playerHeader, { width: playerWidth }]}
            {...columnAt(0)}
          >
            <Text style={styles.headerText}>{playerColumnHeader}</Text>
          </View>
        </FixedColumn>
        {titles.slice(0, shownFirst)}
        <BelowFirstView>{titles.slice(shownFirst)}</BelowFirstView>
      </Row>
    </>
  )
})

interface GroupProps extends Pick<Props, 'analytics'> {
  readonly group: StatGroup
  readonly width: number
}

/**
 * Both variants get the same height and the summed width of the group's columns, so that the
 * groups after them stay aligned.
 */
const GroupHeader = ({ analytics, group, width }: GroupProps) =>
  group.title === PREMIUM_GROUP ? (
    <VeloraHeaderCell analytics={analytics} height={HEADER_ROW_HEIGHT} width={width} />
  ) : (
    <TableCell alignItems="flex-start" borderLeft height={HEADER_ROW_HEIGHT} width={width}>
      <Text numberOfLines={1} style={styles.headerText}>
        {getGroupHeader(group)}
      </Text>
    </TableCell>
  )
