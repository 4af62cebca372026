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
  getPinnedTravel,
  getStatColumns,
  PINNED_SHRINK,
  type StandingsLook,
  type StandingsOrderStat,
  WIDTHS,
} from './standingsColumns'
import type { StandingsOrder } from './standingsOrder'

interface Props {
  readonly final: boolean
  readonly look: StandingsLook
  readonly onSort: (stat: StandingsOrderStat) => void
  readonly order: StandingsOrder
  /** How far the table has scrolled sideways, and how far beyond the point where its cells stay. */
  readonly offsetX: AnimatedNumber
  readonly pinnedOffset: AnimatedNumber
  /** How far the page has scrolled beyond the table's top, for headers that stay in view. */
  readonly scrollOffset: AnimatedNumber | undefined
  /** How many of the figures' titles are drawn with the first view. */
  readonly statsInView: number
  /** Of the division. */
  readonly title: string
}

const TITLE_HEIGHT = 40

/** The titles of the columns, below that of the division whose teams follow. */
export const StandingsHeader = ({ final, look, offsetX, onSort, order, ...props }: Props) => {
  const { pinnedOffset, scrollOffset, statsInView, title } = props
  const rowOffset = useMemo(
    () => scrollOffset && Animated.subtract(scrollOffset, title ? TITLE_HEIGHT : 0),
    [scrollOffset, title],
  )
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
            contentShrink={PINNED_SHRINK}
            offset={getPinnedTravel(look)}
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
            <View role="columnheader" style={styles.team}>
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
  team: {
    height: 48,
    justifyContent: 'center',
    // The logos have no title.
    paddingLeft: WIDTHS.logo + 8,
    width: WIDTHS.logo + WIDTHS.team,
  },
})
