import { COLORS } from '@/components/theme/colors'

/** Of the left player and of the right one, wherever the two stand side by side. */
export const COMPARE_PLAYER_COLORS = [COLORS.CERULEAN, COLORS.ROSE_OF_SHARON] as const
