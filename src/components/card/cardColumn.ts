import { NARROW_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'

/** In the middle of the screen, and no wider there than on a phone. */
export const narrowColumn = {
  alignSelf: 'center',
  maxWidth: NARROW_CONTAINER_MAX_WIDTH,
  width: '100%',
} as const

/** The column in which the cards of a list stand. */
export const cardColumn = { ...narrowColumn, paddingHorizontal: 8 } as const
