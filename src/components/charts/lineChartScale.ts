/** A value for each week. A missing value leaves a gap in the line. */
export type WeeklyValues = readonly (number | null | undefined)[]

/** Measured from the chart's top left corner. `y` is missing if the week has no value. */
export interface ChartPoint {
  readonly x: number
  readonly y: number | undefined
}

export const DOT_RADIUS = 4
const ROOM_ABOVE = 20
/** The smallest distance between two value labels. */
const LABEL_GAP = 20

export const isPresent = (value: unknown): value is number => Number.isFinite(value)

/** Where a chart's points and labels are. */
export const lineChartScale = ({
  height,
  series,
  width,
}: {
  readonly height: number
  readonly series: readonly WeeklyValues[]
  readonly width: number
}) => {
  const values = series.flat().filter(isPresent)
  const top = Math.ceil(Math.max(0, ...values))
  const bottom = Math.floor(Math.min(top - 1, ...values))
  const range = top - bottom
  const room = height - ROOM_ABOVE - DOT_RADIUS
  const unitHeight = room / range
  const labelStep = Math.ceil((LABEL_GAP * range) / room)

  const weeks = Math.max(0, ...series.map(({ length }) => length))
  const weekWidth = (width - 2 * DOT_RADIUS) / Math.max(1, weeks - 1)
  const xOf = (week: number) => DOT_RADIUS + weekWidth * week

  return {
    lines: series.map((line) =>
      line.map((value, week): ChartPoint => {
        const y = isPresent(value) ? ROOM_ABOVE + (top - value) * unitHeight : undefined
        return { x: xOf(week), y }
      }),
    ),
    /** `bottom` is the distance from the chart's lower edge. */
    valueLabels: Array.from({ length: Math.ceil(range / labelStep) + 1 }, (_, label) => ({
      value: bottom + label * labelStep,
      bottom: DOT_RADIUS + label * labelStep * unitHeight,
    })),
    weekLabels: Array.from({ length: weeks }, (_, week) => ({
      week: week + 1,
      left: xOf(week) - weekWidth / 2,
      width: weekWidth,
    })),
  }
}
