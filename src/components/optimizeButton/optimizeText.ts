import { FONTS } from '../theme/fonts'

/** What the button says beside the points, and what stands there when there are none to gain. */
export const optimizeText = {
  fontFamily: FONTS.EXO2_BLACK_ITALIC,
  fontSize: 14,
  paddingHorizontal: 16,
  textAlign: 'center',
} as const
