import type { ComponentProps } from 'react'
import { Icon } from '../icons/Icon'
import { COLORS } from '../theme/colors'

const TOUCH_MARGIN = { top: 8, left: 8, bottom: 8, right: 8 }

/** The glyph of a row, most often the chevron of one that opens another screen. */
export const ListItemIcon = (props: ComponentProps<typeof Icon>) => (
  <Icon color={COLORS.MINE_SHAFT} hitSlop={TOUCH_MARGIN} size={24} {...props} />
)
