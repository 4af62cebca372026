/*
 * Draws a bar chart with a pair of bars for each position, one bar per team, over horizontal rules
 * with their values. `pointsByPosition` groups the points and `scaleOfPoints` derives the rules
 * and the bar styles from them. The index within a pair selects the team's name and colour, so the
 * points must come in the order of `teams`.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { formatPoints } from '@/domain/points/points'
import type { BothTeams } from './matchupRecap'
import { ChartKey, RecapSection, SIDE_COLORS } from './RecapSection'
import { pointsByPosition, scaleOfPoints } from './recapFigures'

interface Props {
  readonly positions: readonly string[]
  readonly teams: BothTeams
}

/** With more positions than this, the bars are thinner. */
const FEW_POSITIONS = 8

export const PointsByPosition = ({ positions, teams }: Props) => {
  const rows = pointsByPosition(teams, positions)
  // The points of both teams go into one scale, so bars can be compared across teams and
  // positions. A scale per team would make equal heights mean different points.
  const { barOf, rules } = scaleOfPoints(rows.flatMap(({ points }) => points))
  // Eight positions still get bars 16 wide; a ninth reduces them to 10.
  const width = positions.length > FEW_POSITIONS ? 10 : 16
  // The rules and the labels below are hidden from screen readers, since each pair of bars is one
  // image whose label names the position and both teams' points. The bars are positioned
  // absolutely and take up no room, so the view around each one reserves its width.
  return (
    <RecapSection
      description="The points scored by each position in the matchup"
      title="Points by Position"
    >
      <View style={styles.chart}>
        <View style={styles.plot}>
          {rules.map(({ height, value }) => (
            <View aria-hidden key={value} style={[styles.rule, { bottom: height }]}>
              <Text style={styles.figure}>{value}</Text>
            </View>
          ))}
          {rows.map(({ points, position }) => (
            <View
              accessibilityLabel={[
                position,
                ...teams.map(({ name }, side) => `${name} ${formatPoints(points[side])} points`),
              ].join(' ')}
              accessibilityRole="image"
              accessible
              key={position}
              style={styles.position}
            >
              {points.map((value, side) => (
                <View key={SIDE_COLORS[side]} style={{ width }}>
                  <View
                    style={[styles.bar, barOf(value), { backgroundColor: SIDE_COLORS[side] }]}
                  />
                </View>
              ))}
            </View>
          ))}
        </View>
        <View aria-hidden style={styles.labels}>
          <Text style={[styles.figure, styles.unit]}>PTS</Text>
          {positions.map((position) => (
            <Text key={position} style={[LETTERING.strongCaption, styles.label]}>
              {position}
            </Text>
          ))}
        </View>
      </View>
      <ChartKey teams={teams} />
    </RecapSection>
  )
}

/**
 * Used both as the plot's left padding and as the width of the `PTS` cell. Bars and labels then
 * divide the same remaining width evenly, which puts each label under its bars; changing just one
 * of the two would shift them apart.
 */
const AXIS = 32

/**
 * The figures on the rules are 24 wide, which leaves 8 of the 32 before the bars begin. `unit`
 * follows `figure` in its style array, so its width and left alignment win.
 */
const styles = StyleSheet.create({
  chart: { backgroundColor: COLORS.ALABASTER, gap: 8, padding: 16, paddingTop: 24 },
  plot: { flexDirection: 'row', height: 125, paddingLeft: AXIS },
  rule: {
    borderBottomColor: rgba(COLORS.BLACK, 0.04),
    borderBottomWidth: 1,
    left: 0,
    position: 'absolute',
    right: 0,
  },
  figure: {
    fontFamily: FONTS.EXO2_SEMI_BOLD_ITALIC,
    fontSize: 10,
    lineHeight: 16,
    textAlign: 'right',
    width: 24,
  },
  position: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  bar: { left: 0, position: 'absolute', right: 0 },
  labels: { flexDirection: 'row' },
  unit: { width: AXIS, textAlign: 'left' },
  label: { flex: 1, textAlign: 'center' },
})
