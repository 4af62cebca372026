/*
 * Shows the table parts alone and put together: rows, cells, three complete tables and three empty
 * lists. The tables take sections of an ID and data, and turn each item into a Row of TableCells.
 * Headings and rows repeat the same cell widths, which is what lines the columns up. The game log
 * also links its horizontal scroll position to the fixed first column through animated values.
 */
import { useRef } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { EmptyList } from '@/components/table/EmptyList'
import { FixedColumn } from '@/components/table/FixedColumn'
import { Row } from '@/components/table/Row'
import { Table } from '@/components/table/Table'
import { TableCell } from '@/components/table/TableCell'
import { TableSeparator } from '@/components/table/TableSeparator'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { hasNativeDriver } from '@/platform/views/nativeDriver'
import { Page, Specimen } from '../Page'

const ROWS = [
  { name: 'Header', header: true },
  { name: 'Striped', even: true },
  { name: 'Plain', odd: true },
  { name: "The user's own team", even: true, selected: true },
] as const

const PRIORITIES = [
  { id: 'waivers', data: ['Red Zone Rebels', 'Fourth and Long', 'Sunday Scaries', 'Hail Marys'] },
]

/**
 * Counts down from 60 to 1, as 60 minus an index from 0 to 59. The numbers are unique, so DraftLog
 * can use them as keys.
 */
const PICKS = [{ id: 'picks', data: Array.from({ length: 60 }, (_, index) => 60 - index) }]
const COLUMNS = ['SALARY', 'AVG.', 'DIFF.', 'LAST YEAR']

const WEEKS = [{ id: '2026', data: Array.from({ length: 8 }, (_, index) => index + 1) }]
/**
 * Serves three purposes in GameLog: the heading texts, the keys of the cells, and the number of
 * figures in each week.
 */
const FIGURES = ['PASS YDS', 'PASS TD', 'INT', 'RUSH YDS', 'RUSH TD', 'REC', 'REC YDS']

/**
 * Indexes start at 0, so the second and fourth rows are striped and the third, Sunday Scaries with
 * priority 3, is selected. Team names are the keys and may not repeat. The first column is 74 wide
 * in both the heading and the rows; change both together.
 */
const WaiverPriorities = () => (
  <Table
    ItemSeparatorComponent={TableSeparator}
    keyExtractor={(team) => team}
    renderItem={({ index, item }) => (
      <Row even={index % 2 === 1} selected={index === 2}>
        <TableCell width={74}>
          <Text>{index + 1}</Text>
        </TableCell>
        <TableCell alignItems="flex-start">
          <Text>{item}</Text>
        </TableCell>
      </Row>
    )}
    renderSectionHeader={() => (
      <Row odd>
        <TableCell height={40} width={74}>
          <Text detail>Priority</Text>
        </TableCell>
        <TableCell alignItems="flex-start" height={40}>
          <Text detail>Team</Text>
        </TableCell>
      </Row>
    )}
    sections={PRIORITIES}
  />
)

/**
 * The dollar sign before the braces is plain text in JSX, not a template: pick 60 reads $60, $120,
 * $180 and $240 across the four columns. The widths add up to 120 + 4 × 90 = 480 in the heading
 * and in every row. The height of 320 from the styles bounds the table, so that its 60 rows scroll
 * inside it.
 */
const DraftLog = () => (
  <Table
    ItemSeparatorComponent={TableSeparator}
    keyExtractor={String}
    renderItem={({ item }) => (
      <Row>
        <TableCell width={120}>
          <Text>Pick {item}</Text>
        </TableCell>
        {COLUMNS.map((column, index) => (
          <TableCell key={column} width={90}>
            <Text>${item * (index + 1)}</Text>
          </TableCell>
        ))}
      </Row>
    )}
    renderSectionHeader={() => (
      <Row header>
        <TableCell height={40} width={120}>
          <Text detail>PICK</Text>
        </TableCell>
        {COLUMNS.map((column) => (
          <TableCell height={40} key={column} width={90}>
            <Text detail>{column}</Text>
          </TableCell>
        ))}
      </Row>
    )}
    sections={PICKS}
    stickySectionHeadersEnabled
    style={styles.log}
    verticalScrollEnabled
  />
)

/** The first column narrows by this much before it becomes fixed. */
const SHRINK = 69

const GameLog = () => {
  // Kept in a ref, so every render uses the same value that the scroll event writes to.
  const scrollX = useRef(new Animated.Value(0)).current
  // Trails the scroll position by the shrink: −69 at rest, 0 once the table has moved 69, and 31
  // at 100. FixedColumn gets this value instead of the raw position.
  const columnOffset = useRef(Animated.subtract(scrollX, SHRINK)).current
  // Draws the heading as well as the weeks, so both share one layout. For the heading,
  // Number('Wk') is NaN, whose remainder never equals 0, so it is not striped, while weeks 2, 4, 6
  // and 8 are. The two fixed cells take 48 + 128 = 176 in width before shrinking. Pass no more
  // figures than FIGURES has entries, as the keys come from there.
  const renderWeek = (week: number | string, opponent: string, figures: readonly string[]) => (
    <Row even={Number(week) % 2 === 0}>
      <FixedColumn contentShrink={SHRINK} even={Number(week) % 2 === 0} scrollOffset={columnOffset}>
        <TableCell height={40} width={48}>
          <Text>{week}</Text>
        </TableCell>
        <TableCell alignItems="flex-start" height={40} width={128}>
          <Text>{opponent}</Text>
        </TableCell>
      </FixedColumn>
      {figures.map((figure, index) => (
        <TableCell borderLeft height={40} key={FIGURES[index]} width={90}>
          <Text>{figure}</Text>
        </TableCell>
      ))}
    </Row>
  )
  // The figures are computed, not random, so each render shows the same ones: week 3 in the third
  // column gives (111 + 22) % 90 = 43. Odd weeks are played away and even ones at home. The scroll
  // event maps the horizontal offset, x, onto scrollX.
  return (
    <Table
      animated
      keyExtractor={String}
      ListHeaderComponent={renderWeek('Wk', 'Opponent', FIGURES)}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
        useNativeDriver: hasNativeDriver,
      })}
      renderItem={({ item }) =>
        renderWeek(
          item,
          item % 2 ? '@ OKM (#27)' : 'vs MRB (#4)',
          FIGURES.map((_, index) => String((item * 37 + index * 11) % 90)),
        )
      }
      sections={WEEKS}
      useNativeGestureScrollView
    />
  )
}

/**
 * The empty lists cover an icon with a colour, a picture in place of an icon, and an icon with a
 * border. In the rows, name is split off as the text, and the remaining keys go to Row as props.
 */
export const Tables = () => (
  <Page>
    <Specimen name="Rows">
      {ROWS.map(({ name, ...look }) => (
        <Row key={name} {...look}>
          <TableCell width={200}>
            <Text>{name}</Text>
          </TableCell>
        </Row>
      ))}
    </Specimen>
    <Specimen name="Cells">
      <View style={styles.cells}>
        <TableCell flexDirection="row" selected sort="asc" width={100}>
          <Text>PTS</Text>
        </TableCell>
        <TableCell flexDirection="row" selected sort="desc" width={100}>
          <Text>PTS</Text>
        </TableCell>
        <TableCell borderLeft width={100}>
          <Text>REC</Text>
        </TableCell>
      </View>
    </Specimen>
    <Specimen name="Waiver priorities">
      <WaiverPriorities />
    </Specimen>
    <Specimen name="Draft log, which scrolls by itself">
      <DraftLog />
    </Specimen>
    <Specimen name="Game log, whose first column stays">
      <GameLog />
    </Specimen>
    <Specimen name="No messages">
      <EmptyList
        body="Say hello to your league."
        header="No messages yet"
        iconColor={COLORS.SILVER}
        iconName={ICON_TYPES.VUZAZAD_CHAT}
        iconSize={118}
      />
    </Specimen>
    <Specimen name="No leagues, with a drawing">
      <EmptyList
        body="Try adjusting your filters."
        header="No Leagues Found"
        picture={require('../../assets/images/league--off.png')}
      />
    </Specimen>
    <Specimen name="No watched players">
      <EmptyList
        body="Track players of interest in one place."
        header="You are not currently watching any players"
        iconBorder
        iconName={ICON_TYPES.VUZAZAD_WATCH}
        iconSize={72}
      />
    </Specimen>
  </Page>
)

const styles = StyleSheet.create({
  cells: { flexDirection: 'row' },
  log: { height: 320 },
})
