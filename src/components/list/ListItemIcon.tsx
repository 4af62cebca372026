import type { ComponentProps } from 'react'
import { Icon } from '../icons/Icon'
import { COLORS } from '../theme/colors'

const TOUCH_MARGIN = { top: 8, left: 8, bottom: 8, right: 8 }

/** The icon of a row, such as the chevron of a row that opens a screen. */
export const ListItemIcon = (props: ComponentProps<typeof Icon>) => (
  <Icon color={COLORS.MINE_SHAFT} hitSlop={TOUCH_MARGIN} size={24} {...props} />
)
