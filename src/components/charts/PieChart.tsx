/*
 * Draws a percentage as a partly filled ring with the number in its middle, and below it an
 * optional change with an arrow and optional points. The props are first reduced to a drawable
 * share, a text and a direction. The same results feed both the visible parts and one spoken label
 * for the whole chart, so the two must be kept in step.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { isPresent } from './lineChartScale'
import { RING_RADIUS, RING_SIZE, ringArc } from './ringArc'

interface Props {
  /** 0 to 100. */
  readonly percent?: number | null | undefined
  readonly color: string
  /** What the percentage belongs to, such as a team's name. For screen readers. */
  readonly chartKey: string
  /**
   * Greys only the percentage text, not the ring or the other figures.
   */
  readonly dim?: boolean | undefined
  /** How much `percent` has risen or fallen. */
  readonly change?: number | null | undefined
  /**
   * Shown with two decimals but spoken as given: 12.5 appears as 12.50 and is read as "12.5
   * points".
   */
  readonly points?: number | null | undefined
}

/** A ring that shows a percentage. */
export const PieChart = ({ change, chartKey, color, dim, percent, points }: Props) => {
  // A missing or NaN percentage draws an empty ring. From 100 up, the background circle itself
  // takes `color` and the arc is left out, because an SVG arc that ends where it starts draws
  // nothing.
  const share = isPresent(percent) ? percent : 0
  const text = isPresent(percent) ? `${percent}%` : '-'
  const isUp = isPresent(change) && change > 0
  // A fall brings its own minus sign, while a rise gets a plus added. With 0 or no change, both
  // flags are false and the whole row is left out.
  const isDown = isPresent(change) && change < 0
  // Shared by circle and arc so that they overlap exactly. Half the stroke lies outside the
  // radius: 25 + 5 = 30, which just fits the 60 wide drawing.
  const ring = { fill: 'none', strokeWidth: 10 }
  return (
    <View
      accessibilityLabel={[
        chartKey,
        text,
        isPresent(points) ? `${points} points` : '',
        isUp ? `${change} increase` : '',
        isDown ? `${change} decrease` : '',
      ].join(' ')}
      accessibilityRole="image"
      accessible
      style={styles.chart}
    >
      <View>
        <Svg height={RING_SIZE} width={RING_SIZE}>
          <Circle
            {...ring}
            cx={RING_SIZE / 2}
            cy={RING_SIZE / 2}
            r={RING_RADIUS}
            stroke={share < 100 ? COLORS.WESTAR : color}
          />
          {share < 100 && <Path {...ring} d={ringArc(share)} stroke={color} />}
        </Svg>
        <Text style={[styles.percent, dim && styles.dim]}>{text}</Text>
      </View>
      {(isUp || isDown) && (
        <View style={styles.row}>
          <Text style={styles.figure}>{isUp ? `+${change}` : change}</Text>
          <Icon
            color={COLORS.MINE_SHAFT}
            name={isUp ? ICON_TYPES.ARROW_UP : ICON_TYPES.ARROW_DOWN}
            size={24}
          />
        </View>
      )}
      {isPresent(points) && (
        <View style={[styles.row, styles.points]}>
          <Text style={styles.pointsFigure}>{points.toFixed(2)}</Text>
          <Text style={styles.pointsUnit}>PTS</Text>
        </View>
      )}
    </View>
  )
}

/**
 * Must come before `styles`, which uses it for the change and spreads it into the percentage. That
 * text covers the ring, and its line height of `RING_SIZE` centres it vertically.
 */
const figure = { color: COLORS.MINE_SHAFT, fontFamily: FONTS.TITILLIUM_WEB_BOLD, fontSize: 14 }

const styles = StyleSheet.create({
  chart: { alignItems: 'center' },
  dim: { color: COLORS.BOULDER },
  figure,
  percent: {
    ...figure,
    ...StyleSheet.absoluteFill,
    lineHeight: RING_SIZE,
    textAlign: 'center',
  },
  points: { alignItems: 'flex-end', paddingBottom: 18 },
  pointsFigure: {
    fontFamily: FONTS.EXO2_EXTRA_BOLD_ITALIC,
    fontSize: 12,
    letterSpacing: 0.36,
    lineHeight: 16,
  },
  pointsUnit: {
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 10,
    letterSpacing: 0.3,
    lineHeight: 12,
    paddingLeft: 4,
  },
  row: { alignItems: 'center', flexDirection: 'row', marginTop: 8 },
})
