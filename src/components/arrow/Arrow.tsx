import { memo } from 'react'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'

interface Props {
  readonly up?: boolean | undefined
  readonly down?: boolean | undefined
  readonly color?: string | undefined
  readonly size?: number | undefined
}

/** Shows whether a team has moved up or down in the standings. */
export const Arrow = memo(({ color, down, size, up }: Props) => (
  <Icon
    accessibilityLabel={up ? 'Up Arrow' : 'Down Arrow'}
    color={color}
    name={up && !down ? ICON_TYPES.ARROW_UP : ICON_TYPES.ARROW_DOWN}
    size={size}
  />
))
