import { NARROW_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'

/** A centred column that is at most as wide as a phone. */
export const narrowColumn = {
  alignSelf: 'center',
  maxWidth: NARROW_CONTAINER_MAX_WIDTH,
  width: '100%',
} as const

/** The column for a list of cards. */
export const cardColumn = { ...narrowColumn, paddingHorizontal: 8 } as const
