/*
 * Draws one team's row: the pinned cells first, then the figures in the order of `getStatColumns`.
 * The caller passes the sorted column and the shared widths, and each cell compares its own key
 * with that column to know if it is selected. The row and its rank, team and figure cells are
 * memoized, so another sort order redraws few cells as long as `row` stays the same object. The
 * figures beyond `statsInView` go into `BelowFirstView`, as their titles do in the header.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Trophy } from '@/components/leagueCard/Trophy'
import { BelowFirstView } from '@/components/screenContainer/BelowFirstView'
import { Cell } from '@/components/table/Cell'
import { FixedColumn } from '@/components/table/FixedColumn'
import { Row } from '@/components/table/Row'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'
import { Delta, Rank } from './Rank'
import {
  getPinnedShrink,
  getPinnedTravel,
  getStatColumns,
  type StandingsLook,
  type StandingsOrderStat,
  WIDTHS,
} from './standingsColumns'
import type { StandingsRow } from './standingsRows'
import { type PressedTeam, TeamCell } from './TeamCell'

interface Props {
  readonly final: boolean
  readonly isStriped: boolean
  /** 0 without logos. */
  readonly logoWidth: number
  readonly look: StandingsLook
  readonly onPress: ((team: PressedTeam) => void) | undefined
  /**
   * Key of the sorted column. With undefined, no cell is selected.
   */
  readonly orderStat: StandingsOrderStat | undefined
  /**
   * Sideways scroll position, counted from the point where the pinned cells are fixed.
   */
  readonly pinnedOffset: AnimatedNumber
  readonly row: StandingsRow
  /** Number of columns that are drawn first. */
  readonly statsInView: number
  /**
   * Width of the names before the table is scrolled, from 92 to 152.
   */
  readonly teamWidth: number
}

export const TeamRow = memo((props: Props) => {
  const { final, isStriped, look, onPress, orderStat, row, statsInView, teamWidth } = props
  const { isManager, name } = row
  // Both cells take the same props. The choice has to agree with the key compared for `isSorted`
  // below and with the header: `place` if `final`, else `rank`.
  const RankOrPlace = final ? PlaceCell : RankCell
  // Screen readers say the column's title, because a key such as `ptsAgainst` isn't a word.
  const stats = getStatColumns(look).map(({ header, key }) => (
    <StatCell isSorted={orderStat === key} key={key} label={`${name} ${header}`} value={row[key]} />
  ))
  // With `isManager`, the pinned cells drop the stripe and are only `selected`, while `Row` gets
  // both flags. The pinned cells need these flags of their own because they are drawn in a
  // separate column that stays in place over the scrolling figures.
  return (
    <Row even={isStriped} role="row" selected={isManager}>
      <FixedColumn
        contentShrink={getPinnedShrink(teamWidth)}
        even={isStriped && !isManager}
        offset={getPinnedTravel(teamWidth, look)}
        scrollOffset={props.pinnedOffset}
        selected={isManager}
      >
        {look.showRankChange ? (
          <Cell role="cell" style={styles.tight} width={WIDTHS.rankChange}>
            <Delta>{row.rankChange}</Delta>
          </Cell>
        ) : null}
        <RankOrPlace isSorted={orderStat === (final ? 'place' : 'rank')} row={row} />
        <TeamCell logoWidth={props.logoWidth} onPress={onPress} row={row} width={teamWidth} />
      </FixedColumn>
      {stats.slice(0, statsInView)}
      <BelowFirstView>{stats.slice(statsInView)}</BelowFirstView>
    </Row>
  )
})

interface RankProps {
  readonly isSorted: boolean
  readonly row: StandingsRow
}

/**
 * Renames the row's flags to the props of `Rank`. Both rank cells spread the result, so the
 * running and the final table mark teams by the same three flags.
 */
const badgesOf = (row: StandingsRow) => ({
  first: row.showFirstRankBadge,
  out: row.showOutRankBadge,
  playoffs: row.showPlayoffsRankBadge,
})

/**
 * Without a rank the cell is empty but keeps its width of 56, so the cells after it stay below
 * their titles.
 */
const RankCell = memo(({ isSorted, row }: RankProps) => (
  <Cell role="cell" selected={isSorted} width={WIDTHS.rank}>
    {row.rank ? <Rank {...badgesOf(row)}>{row.rank}</Rank> : null}
  </Cell>
))

/** A team's place after the playoffs, with a trophy for the first three. */
const PlaceCell = memo(({ isSorted, row }: RankProps) => (
  <Cell flexDirection="row" role="cell" selected={isSorted} width={WIDTHS.place}>
    {row.place ? (
      <>
        <View style={styles.trophy}>
          <Trophy place={row.trophyIcon} />
        </View>
        <View style={styles.place}>
          <Rank {...badgesOf(row)} final>
            {row.place}
          </Rank>
        </View>
      </>
    ) : null}
  </Cell>
))

interface StatProps {
  readonly isSorted: boolean
  /** Names the team and the column, for screen readers. */
  readonly label: string
  readonly value: string
}

/**
 * An empty `value` leaves the cell blank, but screen readers get, for example, 'Owls W-L no stats
 * available'. The string '0' isn't empty, so it is shown and read as a figure.
 */
const StatCell = memo(({ isSorted, label, value }: StatProps) => (
  <Cell alignItems="flex-end" role="cell" selected={isSorted} width={WIDTHS.stat}>
    <Text
      accessibilityLabel={`${label} ${value || 'no stats available'}`}
      numberOfLines={1}
      style={styles.figure}
    >
      {value}
    </Text>
  </Cell>
))

const styles = StyleSheet.create({
  tight: { paddingHorizontal: 0 },
  trophy: { height: 18, width: 18 },
  place: { alignItems: 'center', marginLeft: 8, width: 24 },
  figure: { color: COLORS.SCORPION },
})
