/*
 * Draws the title row of the ranking. Its cell layouts come from the same hook as those of the
 * team rows, so both change widths together on narrow screens.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { Row } from '../table/Row'
import { TableCell } from '../table/TableCell'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { useLeaderboardColumns } from './leaderboardColumns'

/**
 * The order must match the cells of `LeaderboardRow`, which are written out one by one. An empty
 * title still keeps its column's width.
 */
const TITLES = [
  ['rank', 'Rank'],
  ['avatar', ''],
  ['team', 'Team'],
  ['record', 'W-L'],
  ['points', 'Pts For'],
] as const

export const LeaderboardHeader = memo(() => {
  const columns = useLeaderboardColumns()
  return (
    <Row header>
      {TITLES.map(([column, title]) => (
        <TableCell {...columns[column]} height={40} justifyContent="flex-end" key={column}>
          {title ? <Text style={styles.title}>{title}</Text> : null}
        </TableCell>
      ))}
    </Row>
  )
})

const styles = StyleSheet.create({
  title: {
    color: COLORS.SCORPION,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 10,
    lineHeight: 16,
    marginBottom: 8,
  },
})
