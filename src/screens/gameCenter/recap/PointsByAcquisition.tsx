/*
 * Draws a pair of pie charts for each way of acquiring players, with the away team on the left,
 * the home team on the right and the shared label between them. The rings are built per team first
 * and then paired row by row.
 */
import { StyleSheet, View } from 'react-native'
import { PieChart } from '@/components/charts/PieChart'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { BothTeams } from './matchupRecap'
import { ChartKey, RecapSection, SIDE_COLORS } from './RecapSection'
import { sharesOfAcquisitions } from './recapFigures'

export const PointsByAcquisition = ({ teams }: { readonly teams: BothTeams }) => {
  // Expects the away team first. The label comes from the away list and the home ring is picked by
  // row number, so `sharesOfAcquisitions` has to return the same labels in the same order for both
  // teams, or a ring would stand beside the wrong label.
  const [away, home] = teams.map((team, side) =>
    sharesOfAcquisitions(team).map(({ label, percent, points }) => ({
      label,
      ring: (
        <PieChart
          chartKey={team.name}
          color={SIDE_COLORS[side] ?? SIDE_COLORS[0]}
          percent={percent}
          points={points}
        />
      ),
    })),
  )
  return (
    <RecapSection
      description="Percentage of team points scored by player type"
      title="Points By Acquisition"
    >
      <View style={styles.chart}>
        {away?.map(({ label, ring }, row) => (
          <View key={label} style={styles.row}>
            {ring}
            <Text style={LETTERING.strongCaption}>{label}</Text>
            {home?.[row]?.ring}
          </View>
        ))}
      </View>
      <ChartKey teams={teams} />
    </RecapSection>
  )
}

const styles = StyleSheet.create({
  chart: { backgroundColor: COLORS.ALABASTER },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 44,
    marginTop: 16,
  },
})
