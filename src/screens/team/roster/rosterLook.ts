import { columnWidth } from '@/components/screenContainer/ScreenColumn'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'

/** Centres the content in a wide window, while the background fills the window. */
export const rosterColumn = { ...columnWidth, alignSelf: 'center' } as const

/** A grey panel, such as the one behind the bench. */
export const shadedPanel = { backgroundColor: rgba(COLORS.BLACK, 0.04), borderRadius: 8 }
