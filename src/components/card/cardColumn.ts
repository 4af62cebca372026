import { NARROW_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'

/** The column in which the cards of a list stand. */
export const cardColumn = {
  alignSelf: 'center',
  maxWidth: NARROW_CONTAINER_MAX_WIDTH,
  paddingHorizontal: 8,
  width: '100%',
} as const
