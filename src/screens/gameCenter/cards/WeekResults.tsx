/*
 * Draws a toggle bar and, while it is open, two columns with the weekly points of a two-week
 * matchup. The parent holds the open state and hands in points that are already added up; this
 * code only picks rows, labels and colours. The away team's column stands on the left and the home
 * team's on the right, and each also gets the other team's points so that it can tell who leads.
 */
import { StyleSheet, View } from 'react-native'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { READABLE } from '@/components/theme/readable'
import { rgba } from '@/components/theme/rgba'
import { formatPoints } from '@/domain/points/points'
import type { PlayoffWeeks, ScoreboardTeamPoints } from './scoreboardPoints'

interface Props {
  readonly awayPoints: ScoreboardTeamPoints
  readonly dark: boolean
  readonly homePoints: ScoreboardTeamPoints
  /** Both weeks are over. */
  readonly isOver: boolean
  /**
   * Owned by the parent: a press only calls `onToggle`, and the columns appear once a new value
   * comes back.
   */
  readonly isOpen: boolean
  readonly onToggle: () => void
  readonly weeks: PlayoffWeeks
}

/** The points of each week of a two-week matchup. */
export const WeekResults = ({ awayPoints, homePoints, isOpen, onToggle, ...results }: Props) => {
  // `dark` is read from `results` instead of the parameters, so that it stays in the object spread
  // into both columns.
  const { dark } = results
  return (
    <>
      <TouchableDebounce
        accessibilityState={{ expanded: isOpen }}
        onPress={onToggle}
        style={[styles.header, dark && styles.headerOnDark]}
      >
        <Text style={[styles.title, dark && styles.onDark]}>2-WEEK RESULTS</Text>
        <Icon
          color={dark ? COLORS.WILD_SAND : COLORS.MINE_SHAFT}
          name={isOpen ? ICON_TYPES.CHEVRON_UP : ICON_TYPES.CHEVRON_DOWN}
          size={20}
        />
      </TouchableDebounce>
      {isOpen ? (
        <View style={styles.columns}>
          <TeamColumn {...results} other={homePoints} own={awayPoints} />
          <TeamColumn {...results} other={awayPoints} own={homePoints} right />
        </View>
      ) : null}
    </>
  )
}

interface ColumnProps extends Pick<Props, 'dark' | 'isOver' | 'weeks'> {
  readonly other: ScoreboardTeamPoints
  readonly own: ScoreboardTeamPoints
  /**
   * Mirrors the rows, so that the labels stand at the outer edges and the points of both teams
   * face each other in the middle.
   */
  readonly right?: boolean
}

/**
 * Compares the projected totals, not the current ones. With 120 against 110 the lead is 10 here
 * and -10 in the other column, so the two get opposite colours. A tie gives null, and the text
 * keeps its usual colour.
 */
const colorOfTotal = ({ dark, other, own }: ColumnProps) => {
  const lead = own.totalProjected - other.totalProjected
  if (lead > 0) return { color: dark ? COLORS.JADE : READABLE.JADE }
  if (lead < 0) return { color: dark ? READABLE.TRINIDAD_ON_DARK : READABLE.TRINIDAD }
  return null
}

const TeamColumn = (column: ColumnProps) => {
  const { dark, isOver, own, right = false, weeks } = column
  // Four rows while the matchup runs, three once it is over: the current total drops out and the
  // last row, still read from `totalProjected`, is relabelled. The labels also serve as React
  // keys, so they must differ within a column.
  const rows = [
    { label: `Week ${weeks.first}`, points: own.week1 },
    { label: `Week ${weeks.second}`, points: own.week2 },
    ...(isOver ? [] : [{ label: 'Current Total', points: own.total }]),
    {
      label: isOver ? 'Total' : 'Projected Total',
      points: own.totalProjected,
      style: colorOfTotal(column),
    },
  ]
  // `accessible` makes a screen reader read label and points as one item. The row's own `style`
  // comes last, so the colour of the lead wins over the white used on dark; rows without one are
  // unaffected.
  return (
    <View style={styles.column}>
      {rows.map(({ label, points, style }) => (
        <View accessible key={label} style={[styles.row, right && styles.mirrored]}>
          <Text style={[styles.label, dark && styles.quietOnDark]}>{label}</Text>
          <Text style={[styles.points, dark && styles.onDark, style]}>{formatPoints(points)}</Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    borderTopColor: rgba(COLORS.BLACK, 0.06),
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: 4,
    height: 40,
    justifyContent: 'center',
  },
  headerOnDark: { borderTopColor: COLORS.SCORPION },
  title: LETTERING.strongCaption,
  onDark: { color: COLORS.WHITE },
  quietOnDark: { color: COLORS.SILVER },
  columns: { flexDirection: 'row', gap: 32, paddingBottom: 12, paddingHorizontal: 12 },
  column: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  mirrored: { flexDirection: 'row-reverse' },
  label: { ...LETTERING.caption, color: COLORS.SCORPION },
  points: LETTERING.strongCaption,
})
