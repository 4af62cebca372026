/*
 * Draws chart samples from fixed data and keeps no state. The entries of LINES become one specimen
 * apiece with a line chart, while the entries of RINGS share a single wrapping row. Names and
 * chart keys double as React keys, so they must stay distinct within their list.
 */
import { StyleSheet, View } from 'react-native'
import { LineChart } from '@/components/charts/LineChart'
import { PieChart } from '@/components/charts/PieChart'
import { COLORS } from '@/components/theme/colors'
import { Page, Specimen } from '../Page'

const FIRST = COLORS.CERULEAN
const SECOND = COLORS.ROSE_OF_SHARON

/**
 * The null in seventh place is a week without a score, unlike the 0 before it, which is a score.
 * SEASON has 14 entries and RIVAL 9, so the first chart also gets two lines of unequal length.
 */
const SEASON = [18.4, 22.1, 9.7, 31.2, 14.8, 0, null, 26.3, 19.9, 12.4, 28.7, 21, 17.5, 24.6]
const RIVAL = [12.3, 8.9, 16.2, 11.4, null, 20.8, 13.1, 9.6, 24.2]

const LINES = [
  {
    name: 'Two players, with their byes',
    data: [
      { color: FIRST, values: SEASON },
      { color: SECOND, values: RIVAL },
    ],
  },
  { name: 'Three weeks', data: [{ color: FIRST, values: [3.2, 7.9, 5.5] }] },
  { name: 'Yards, some lost', data: [{ color: SECOND, values: [-2.5, 10, 148, 62] }] },
  { name: 'After the first week', data: [{ color: FIRST, values: [12.3] }] },
  { name: 'Before the season', data: [] },
]

/**
 * Entries are spread straight into PieChart, so their fields must be its props. The last one omits
 * percent, which is a different case from the 0 above it.
 */
const RINGS = [
  { chartKey: 'Sandwich Formation', color: FIRST, percent: 64, points: 78.5 },
  { chartKey: 'Robin Goodfellows', color: SECOND, percent: 36, points: 44.12 },
  { chartKey: 'Rostered', color: FIRST, percent: 97, change: 3 },
  { chartKey: 'Started', color: SECOND, percent: 41, change: -12, dim: true },
  { chartKey: 'Everywhere', color: FIRST, percent: 100 },
  { chartKey: 'Nowhere', color: FIRST, percent: 0 },
  { chartKey: 'Unknown', color: FIRST },
]

export const Charts = () => (
  <Page>
    {LINES.map(({ data, name }) => (
      <Specimen key={name} name={name}>
        <LineChart data={data} />
      </Specimen>
    ))}
    <Specimen name="Rings">
      <View style={styles.rings}>
        {RINGS.map((ring) => (
          <PieChart key={ring.chartKey} {...ring} />
        ))}
      </View>
    </Specimen>
  </Page>
)

const styles = StyleSheet.create({ rings: { flexDirection: 'row', flexWrap: 'wrap', gap: 24 } })
