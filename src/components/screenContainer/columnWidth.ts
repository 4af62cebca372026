import {
  DEFAULT_CONTAINER_MAX_WIDTH,
  NARROW_CONTAINER_MAX_WIDTH,
} from '@/config/constants/containerWidths'
import { isTablet } from '@/platform/device'

/** As wide as the screen, up to what reads well on this device. */
export const columnWidth = {
  maxWidth: isTablet() ? DEFAULT_CONTAINER_MAX_WIDTH : NARROW_CONTAINER_MAX_WIDTH,
  width: '100%',
} as const
