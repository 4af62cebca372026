/*
 * Shows statistics of both players, either as rows of season totals or as a line chart of one
 * statistic by week with its total below. The component keeps no state: `view` comes from the
 * owner, and each press sends a changed copy back through `onViewChange`. Switching the mode keeps
 * the chosen statistic, and choosing a statistic keeps the mode. Props that aren't named stay
 * together as `comparison`, which the shaping functions read.
 */
import { View } from 'react-native'
import { Button } from '@/components/button/Button'
import { LineChart } from '@/components/charts/LineChart'
import { FilterCarousel } from '@/components/filterCarousel/FilterCarousel'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { CompareRow } from '../CompareRow'
import { COMPARE_PLAYER_COLORS } from '../comparePlayerColors'
import { compareStyles as styles } from '../compareStyles'
import { ComparisonSection } from './ComparisonSection'
import { ValueCell } from './cells'
import {
  COMPARE_STAT_LABELS,
  isLowerBetter,
  shapeSeasonStats,
  shapeWeekStats,
} from './compareStats'
import { type Comparison, getDifference, ofBoth } from './comparison'

/** The user's choices in a section of statistics. They stay when the players change. */
export interface StatisticsView {
  /** Shows one statistic by week instead of the totals of all statistics. */
  readonly isGraph: boolean
  /** The statistic in the graph. If the players' positions lack it, the first one is shown. */
  readonly statId: string
}

interface Props extends Comparison {
  readonly onViewChange: (view: StatisticsView) => void
  readonly statIds: readonly string[]
  readonly title: string
  /** Labels of the buttons for the graph and for the list. */
  readonly toggleLabels: readonly [string, string]
  readonly view: StatisticsView
}

/**
 * An id without a label gives an empty text instead of `undefined`.
 */
const labelOf = (statId: string) => COMPARE_STAT_LABELS[statId] ?? ''

export const StatisticsSection = ({
  onViewChange,
  statIds,
  title,
  toggleLabels,
  view,
  ...comparison
}: Props) => {
  const first = statIds[0]
  // Without any statistic the whole section goes, heading and toggle included.
  if (!first) return null
  // The stored choice isn't overwritten when it doesn't fit. With '5' chosen and only '33' and
  // '35' offered, the graph shows '33', and '5' returns once a position offers it again.
  const statId = statIds.includes(view.statId) ? view.statId : first

  // Makes one row of totals for the list and for the graph. Whether less is better depends on the
  // statistic, so it is looked up by id. The caption is set just below the graph, where a total
  // could be mistaken for the value of a week.
  const row = (id: string, caption?: string) => {
    const totals = shapeSeasonStats(comparison, id)
    return (
      <CompareRow
        Component={ValueCell}
        diff={getDifference(
          ofBoth(totals, ({ value }) => value),
          { isLowerBetter: isLowerBetter(id) },
        )}
        key={id}
        label={labelOf(id)}
        stats={ofBoth(totals, (total) => ({ ...total, ...(caption && { caption }) }))}
      />
    )
  }
  // Makes one of the two mode buttons. Each is on when its `isGraph` equals that of the view, so
  // exactly one is on, and pressing the active one can't switch both off.
  const toggle = (icon: string, isGraph: boolean) => (
    <Button
      accessibilityLabel={toggleLabels[isGraph ? 0 : 1]}
      name={icon}
      on={view.isGraph === isGraph}
      onPress={() => onViewChange({ ...view, isGraph })}
      toggle
    />
  )
  return (
    <ComparisonSection
      title={title}
      toggle={
        <View style={styles.comparisonToggle}>
          {toggle(ICON_TYPES.STATS, true)}
          {toggle(ICON_TYPES.STANDINGS, false)}
        </View>
      }
    >
      {view.isGraph ? (
        <>
          <FilterCarousel
            onOptionPress={(chosen) => onViewChange({ ...view, statId: chosen })}
            options={statIds.map((id) => ({ label: labelOf(id), value: id }))}
            selectedOption={statId}
          />
          <View style={styles.lineChartContainer}>
            <LineChart
              data={shapeWeekStats(comparison, statId).map((values, side) => ({
                color: COMPARE_PLAYER_COLORS[side === 0 ? 0 : 1],
                values,
              }))}
            />
          </View>
          {row(statId, 'Total')}
        </>
      ) : (
        statIds.map((id) => row(id))
      )}
    </ComparisonSection>
  )
}
