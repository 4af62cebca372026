/*
 * Draws a vertical rule for each week, a dot where there is a value, and a segment back to the
 * week before.
 */
import { Circle, G, Line } from 'react-native-svg'
import { type ChartPoint, DOT_RADIUS } from './lineChartScale'
import { LINE_CHART_RULE_COLOR } from './lineChartStyles'

interface Props {
  readonly color: string
  readonly height: number
  readonly points: readonly ChartPoint[]
}

/** The line of one player. */
export const ChartLine = ({ color, height, points }: Props) =>
  points.map(({ x, y }, week) => {
    // `undefined` for the first week, which has no segment. A week without `y` leaves a gap:
    // neither segment next to it is drawn.
    const previous = points[week - 1]
    return (
      <G key={x}>
        <Line stroke={LINE_CHART_RULE_COLOR} strokeWidth={1} x1={x} x2={x} y1={0} y2={height} />
        {y !== undefined && <Circle cx={x} cy={y} fill={color} r={DOT_RADIUS} />}
        {y !== undefined && previous?.y !== undefined && (
          <Line stroke={color} strokeWidth={2} x1={previous.x} x2={x} y1={previous.y} y2={y} />
        )}
      </G>
    )
  })
