/*
 * Draws weekly values as coloured lines with value labels on the left and week numbers below. The
 * first render yields only the container and its spoken summary. Its layout event then supplies a
 * width, and `lineChartScale` turns width, height and values into positions for everything drawn.
 */
import { useState } from 'react'
import { View } from 'react-native'
import Svg from 'react-native-svg'
import { Text } from '../text/Text'
import { ChartLine } from './ChartLine'
import { isPresent, lineChartScale, type WeeklyValues } from './lineChartScale'
import {
  LINE_CHART_BOTTOM_PADDING,
  LINE_CHART_LEFT_PADDING,
  lineChartStyles as styles,
} from './lineChartStyles'

interface Series {
  readonly color: string
  readonly values: WeeklyValues
}

interface Props {
  readonly data: readonly Series[]
  /**
   * Height of the drawing alone. The container adds 24 for the week labels, so the default 135
   * takes up 159.
   */
  readonly height?: number | undefined
}

/**
 * Zero is a value and is read as 0. Null, undefined and NaN become a dash, which keeps the later
 * weeks in their places.
 */
const inWords = ({ values }: Series) =>
  values.map((value) => (isPresent(value) ? value : '-')).join(', ')

/** A line for each player over the weeks of a season. */
export const LineChart = ({ data, height = 135 }: Props) => {
  // Width without the left padding. It stays 0 until the first layout, and nothing is drawn unless
  // it is positive.
  const [width, setWidth] = useState(0)
  // Keeps the order of `data`, since each line's colour and points are matched by index.
  const series = data.map(({ values }) => values)
  const { lines, valueLabels, weekLabels } = lineChartScale({ height, series, width })
  return (
    <View
      accessibilityLabel={`Weekly values: ${data.map(inWords).join('; ')}`}
      accessibilityRole="image"
      accessible
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width - LINE_CHART_LEFT_PADDING)}
      style={[styles.container, { height: height + LINE_CHART_BOTTOM_PADDING }]}
    >
      {width > 0 && (
        <>
          <Svg height={height} viewBox={`0 0 ${width} ${height}`} width={width}>
            {data.map(({ color }, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a line has no id
              <ChartLine color={color} height={height} key={place} points={lines[place] ?? []} />
            ))}
          </Svg>
          {valueLabels.map(({ bottom, value }) => (
            <View
              key={value}
              style={[styles.yLabelContainer, { bottom: LINE_CHART_BOTTOM_PADDING + bottom }]}
            >
              <Text style={styles.yLabel}>{value}</Text>
            </View>
          ))}
          <Text style={styles.xLabel}>WK</Text>
          {weekLabels.map(({ left, week, width }) => (
            <Text
              key={week}
              style={[styles.xLabel, { left: LINE_CHART_LEFT_PADDING + left, width }]}
            >
              {week}
            </Text>
          ))}
        </>
      )}
    </View>
  )
}
