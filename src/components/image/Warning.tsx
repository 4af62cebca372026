/*
 * Draws a warning triangle with an exclamation mark as a vector picture. The mark comes second
 * because later paths cover earlier ones.
 */
import { memo } from 'react'
import { Path, Svg } from '@/platform/views/svg'
import { COLORS } from '../theme/colors'

interface Props {
  readonly size: number
  readonly triangleColor: string
  readonly exclamationMarkColor?: string
}

const TRIANGLE =
  'M9.3.74l6.5 11.02c.6 1-.13 2.24-1.3 2.24h-13c-1.17 0-1.9-1.24-1.3-2.24L6.7.74a1.51 1.51 0 0 1 2.6 0z'
/**
 * A bar from 3 to 8 and a dot from 10 to 12, measured down the 16 units of the `viewBox`.
 */
const EXCLAMATION_MARK = 'M7 3h2v5H7zM7 10h2v2H7z'

export const Warning = memo(
  ({ size, triangleColor, exclamationMarkColor = COLORS.BLACK }: Props) => (
    <Svg height={size} viewBox="0 0 16 16" width={size}>
      <Path d={TRIANGLE} fill={triangleColor} />
      <Path d={EXCLAMATION_MARK} fill={exclamationMarkColor} />
    </Svg>
  ),
)
