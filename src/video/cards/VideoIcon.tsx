/*
 * Draws a play icon from three vector paths in a box of 24 by 24 units, which `iconSize` scales: a
 * translucent disc, a triangle and a ring.
 */
import { memo } from 'react'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import { Path, Svg } from '@/platform/views/svg'

interface Props {
  /** Opacity of the disc behind the triangle. */
  readonly bgOpacity?: number | undefined
  readonly iconColor?: string | undefined
  readonly iconSize?: number | undefined
}

/**
 * Two half arcs, since a single arc can't end where it starts. Radius 11 starts at 12,1, runs down
 * 22 units and back.
 */
const circle = (radius: number) =>
  `M12 ${12 - radius}a${radius} ${radius} 0 1 0 0 ${2 * radius}a${radius} ${radius} 0 1 0 0-${2 * radius}z`
const TRIANGLE = 'M10 8l6 4-6 4z'

/**
 * `evenodd` turns the inner of two shapes into a hole. The disc therefore leaves out the triangle,
 * and radii 11 and 10 leave a ring one unit wide.
 */
export const VideoIcon = memo(
  ({ bgOpacity = 0.4, iconColor = COLORS.WHITE, iconSize = 48 }: Props) => (
    <Svg height={iconSize} viewBox="0 0 24 24" width={iconSize}>
      <Path d={circle(11) + TRIANGLE} fill={rgba(COLORS.BLACK, bgOpacity)} fillRule="evenodd" />
      <Path d={TRIANGLE} fill={iconColor} />
      <Path d={circle(11) + circle(10)} fill={iconColor} fillRule="evenodd" />
    </Svg>
  ),
)
