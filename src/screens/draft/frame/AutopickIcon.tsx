import type { ComponentProps } from 'react'
import { COLORS } from '@/components/theme/colors'
import { Path, Svg } from '@/platform/views/svg'

interface Props extends Omit<ComponentProps<typeof Svg>, 'children' | 'viewBox'> {
  readonly color?: string
}

/** Two arrows in a loop: the sign of a team on autopick. */
export const AutopickIcon = ({ color = COLORS.BLACK, ...drawing }: Props) => (
  <Svg height={18} width={18} {...drawing} viewBox="0 0 18 18">
    <Path
      d="M13.5 0 17.5 4 13.5 8V5H4.5V8.5H2V4.5A2 2 0 0 1 4 2.5H13.5ZM4.5 18 .5 14 4.5 10V13H13.5V9.5H16V13.5A2 2 0 0 1 14 15.5H4.5Z"
      fill={color}
      fillRule="evenodd"
    />
  </Svg>
)
