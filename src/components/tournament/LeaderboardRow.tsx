/*
 * Lays out one team of a ranking in five cells. Their widths come from `useLeaderboardColumns`, as
 * in the header, and they share one height. The component is memoised, so with unchanged props it
 * renders again only when the layout context changes.
 */
import { memo, useContext } from 'react'
import { StyleSheet } from 'react-native'
import { integer } from '@/util/conversions'
import { Avatar } from '../avatar/Avatar'
import { LayoutContext } from '../layout/LayoutProvider'
import { Row } from '../table/Row'
import { TableCell } from '../table/TableCell'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { LETTERING } from '../theme/lettering'
import { LEADERBOARD_ROW_HEIGHT, useLeaderboardColumns } from './leaderboardColumns'

interface Props {
  /**
   * Can be a text such as "50+", for a user's team that the ranking leaves out.
   */
  readonly rank?: number | string | null | undefined
  readonly avatarUrl?: string | undefined
  readonly name?: string | undefined
  readonly managerName?: string | undefined
  readonly record?: string | undefined
  /**
   * `integer` cuts the decimals, so "123.7" shows as 123. A result that is zero or empty shows a
   * dash.
   */
  readonly points?: number | string | null | undefined
  readonly even?: boolean | undefined
  readonly selected?: boolean | undefined
  /**
   * `TournamentCard` raises it to at most 56 when there are few teams, so that they fill the space
   * set aside.
   */
  readonly height?: number | undefined
}

/** A team in a tournament's ranking. */
export const LeaderboardRow = memo((props: Props) => {
  const { avatarUrl, even, managerName, name, points, rank, record, selected } = props
  const { height = LEADERBOARD_ROW_HEIGHT } = props
  const columns = useLeaderboardColumns()
  // The names get only the width that the four fixed columns leave over, so on narrow screens a
  // long name may take a second line.
  const { narrowWidth } = useContext(LayoutContext).formFactor
  return (
    <Row even={even} selected={selected}>
      <TableCell {...columns.rank} height={height}>
        <Text style={styles.rank}>{rank}</Text>
      </TableCell>
      <TableCell {...columns.avatar} height={height} style={styles.avatar}>
        <Avatar size={32} source={avatarUrl} />
      </TableCell>
      <TableCell {...columns.team} height={height}>
        <Text numberOfLines={narrowWidth ? 2 : 1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.manager}>
          {managerName}
        </Text>
      </TableCell>
      <TableCell {...columns.record} height={height}>
        <Text>{record || '-'}</Text>
      </TableCell>
      <TableCell {...columns.points} height={height}>
        <Text>{integer(points) || '-'}</Text>
      </TableCell>
    </Row>
  )
})

const styles = StyleSheet.create({
  // Centres the picture, because `Avatar` leaves the same space below it.
  avatar: { paddingTop: 4 },
  rank: { color: COLORS.SCORPION },
  name: LETTERING.strongCaption,
  manager: { ...LETTERING.finePrint, color: COLORS.SCORPION },
})
