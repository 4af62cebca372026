/*
 * Draws a monogram with a plus at its lower right, in colours for the background.
 */
import { memo } from 'react'
import { Path, Svg } from '@/platform/views/svg'
import { COLORS } from '../theme/colors'

/**
 * Both shapes use the units of the 16 by 21 `viewBox`. The plus already reaches its right edge.
 */
const MONOGRAM = 'M0 0H4.4L6.9 11.4L9.4 0H13.8L9.1 17.6H4.7Z'
const PLUS = 'M11.9 13.6H14V16H16V18.1H14V20.5H11.9V18.1H9.9V16H11.9Z'

interface Props {
  /** For the bright premium button. Default: for dark backgrounds. */
  readonly accent?: boolean
}

export const VeloraLogo = memo(({ accent = false }: Props) => (
  <Svg height={21} viewBox="0 0 16 21" width={16}>
    <Path d={MONOGRAM} fill={accent ? COLORS.MIDNIGHT : COLORS.WHITE} />
    <Path d={PLUS} fill={accent ? COLORS.WHITE : COLORS.SPRING_GREEN} />
  </Svg>
))
