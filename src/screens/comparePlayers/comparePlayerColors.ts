import { COLORS } from '@/components/theme/colors'

/** The colours of the left and the right player. */
export const COMPARE_PLAYER_COLORS = [COLORS.CERULEAN, COLORS.ROSE_OF_SHARON] as const
