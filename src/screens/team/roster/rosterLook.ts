import { columnWidth } from '@/components/screenContainer/ScreenColumn'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'

/** In the middle of a wide window, where the ground reaches from side to side. */
export const rosterColumn = { ...columnWidth, alignSelf: 'center' } as const

/** Sets apart what doesn't count for the team. */
export const shadedPanel = { backgroundColor: rgba(COLORS.BLACK, 0.04), borderRadius: 8 }
