import { COLORS } from '@/components/theme/colors'

/** Style of a section's content below the header. */
export const panel = {
  borderBottomColor: COLORS.MERCURY,
  borderBottomWidth: 1,
  gap: 16,
  padding: 16,
  paddingTop: 0,
} as const
