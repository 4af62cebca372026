/*
 * Builds the table's heading from two lines: the upper one names the season and the groups, the
 * lower one the week, the opponent, the points and the single columns. A group's title is as wide
 * as its columns together, which keeps it above them. "Opponent" is split into two texts, so that
 * "Opp" stays in view while the rest fades out with the sideways scroll. The label for screen
 * readers has the whole word.
 */
import { Animated, View } from 'react-native'
import { columnAt } from '@/components/statsTable/columnAria'
import { Text } from '@/components/text/Text'
import type { StatsTableData } from '@/domain/stats/gameLog'
import type { ColumnWidths } from './columnWidths'
import { Figures } from './Figures'
import { GameLogLine } from './GameLogLine'
import type { TableScroll } from './gameLogScroll'
import { gameLogStyles as styles } from './gameLogStyles'

interface Props {
  readonly scroll: TableScroll
  readonly table: StatsTableData
  /**
   * Must be made from the same table, since a group's widths are found by its place in
   * positionalTitles.
   */
  readonly widths: ColumnWidths
}

/** The columns of the opponent and the points come before the groups. */
const COLUMNS_BEFORE = 2

/** Two rows with the names of the groups and of their columns. */
export const GameLogHeader = ({ scroll, table, widths }: Props) => {
  const { position, positionalTitles, season } = table
  const groups = positionalTitles.map(({ category }, place) => {
    const columns = widths.columns[place] ?? []
    // Counts the columns of the groups before this one. If the first group has 2 columns and the
    // second has 3, they start at 2 + 0 = 2 and 2 + 2 = 4, and a third group starts at 2 + 5 = 7.
    // An empty group adds nothing, so leaving it out of the titles below shifts no other group.
    const start = COLUMNS_BEFORE + widths.columns.slice(0, place).flat().length
    return { category, columns, start }
  })
  return (
    <>
      <GameLogLine
        first={<Text style={styles.title}>{`${season} Season`}</Text>}
        firstRole="columnheader"
        scroll={scroll}
        shaded
      >
        <View style={{ width: widths.points }} />
        {groups
          .filter(({ columns }) => columns.length)
          .map(({ category, columns, start }) => (
            <Text
              key={category}
              numberOfLines={1}
              role="columnheader"
              style={[
                styles.title,
                styles.groupStart,
                { width: columns.reduce((sum, width) => sum + width, 0) },
              ]}
              {...columnAt(start, columns.length)}
            >
              {category}
            </Text>
          ))}
      </GameLogLine>
      <GameLogLine
        first={
          <>
            <Text style={[styles.heading, styles.week]}>Wk</Text>
            <View style={styles.opponent}>
              <Text style={styles.opponentHeading}>Opp</Text>
              <Animated.View style={{ opacity: scroll.detailFader }}>
                <Text style={styles.opponentHeading}>{`onent (vs ${position})`}</Text>
              </Animated.View>
            </View>
          </>
        }
        firstLabel={`Week and opponent (vs ${position})`}
        firstRole="columnheader"
        scroll={scroll}
      >
        <Figures
          figures={positionalTitles.map(({ statNames }) => statNames)}
          isHeading
          points="Fan Pts"
          widths={widths}
        />
      </GameLogLine>
    </>
  )
}
