import { memo } from 'react'
import Svg, { Path } from 'react-native-svg'
import { COLORS } from '@/components/theme/colors'

const WIDTH = 98
const HEIGHT = 11

/** The logo's letters and the cross at its end: the left edge and the outline of each. */
const GLYPHS = [
  { x: 0, d: 'M0 0H3.2L6.25 7.4L9.3 0H12.5L7.9 11H4.6Z' },
  { x: 15.1, d: 'M0 0H9.5V2.5H2.9V4.3H8.7V6.7H2.9V8.5H9.5V11H0Z' },
  { x: 27.8, d: 'M0 0H2.9V8.5H9V11H0Z' },
  {
    x: 39.2,
    d: 'M3 0H10L13 3V8L10 11H3L0 8V3ZM4.1 2.5L2.9 3.7V7.3L4.1 8.5H8.9L10.1 7.3V3.7L8.9 2.5Z',
  },
  {
    x: 55.4,
    d: 'M0 0H8.6L11.2 2.6V5L9.1 7L11.6 11H8.3L6.1 7.4H2.9V11H0ZM2.9 2.4V5H7.5L8.3 4.2V3.2L7.5 2.4Z',
  },
  { x: 69, d: 'M4.6 0H7.9L12.5 11H9.4L8.5 8.7H4L3.1 11H0ZM6.25 3L4.9 6.4H7.6Z' },
  {
    x: 87,
    d: 'M4.1 0H6.9V4.1H11V6.9H6.9V11H4.1V6.9H0V4.1H4.1Z',
    fill: COLORS.SPRING_GREEN,
  },
] as const

/** The logo of the premium tools, for dark backgrounds. */
export const VeloraLogoText = memo(({ width = WIDTH }: { readonly width?: number }) => (
  <Svg
    accessibilityLabel="Velora"
    accessibilityRole="image"
    height={Math.round((width * HEIGHT) / WIDTH)}
    viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
    width={width}
  >
    {GLYPHS.map(({ x, ...glyph }) => (
      <Path
        fill={COLORS.WHITE}
        fillRule="evenodd"
        key={x}
        transform={`translate(${x} 0)`}
        {...glyph}
      />
    ))}
  </Svg>
))
