import { memo } from 'react'
import Svg, { Path } from 'react-native-svg'
import { COLORS } from '../theme/colors'

// Like the shield of `assets/brand/velora-emblem.svg`, but in other colours and with a plus sign.
const SHAPES = [
  {
    fill: COLORS.WHITE,
    d: 'M0 2.4C3 2.4 5.8 1.8 8 0C10.2 1.8 13 2.4 16 2.4V13C16 18 12.5 21.8 8 24C3.5 21.8 0 18 0 13Z',
  },
  {
    fill: COLORS.MIDNIGHT,
    d: 'M1 3.4C3.7 3.3 6 2.7 8 1.3C10 2.7 12.3 3.3 15 3.4V13C15 17.4 12 20.8 8 22.9C4 20.8 1 17.4 1 13Z',
  },
  { fill: COLORS.WHITE, d: 'M3 6.5H5.8L7.6 13L9.4 6.5H12.2L8.9 17H6.3Z' },
  { fill: COLORS.SPRING_GREEN, d: 'M10.8 13H12.4V14.7H14.1V16.3H12.4V18H10.8V16.3H9.1V14.7H10.8Z' },
] as const

interface Props {
  readonly height?: number | undefined
  readonly width?: number | undefined
}

/** The emblem of the premium tools. */
export const VeloraLogoPavix = memo(({ height = 24, width = 16 }: Props) => (
  <Svg height={height} viewBox="0 0 16 24" width={width}>
    {SHAPES.map((shape) => (
      <Path key={shape.d} {...shape} />
    ))}
  </Svg>
))
