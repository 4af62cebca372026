/*
 * Builds the style sets of outlined filter buttons, all derived from `filter`. Disabled looks are
 * sets of their own that change the default entries, not `disabled...` entries within one set.
 */
import { COLORS } from '../../theme/colors'
import { FONTS } from '../../theme/fonts'
import { rgba } from '../../theme/rgba'
import { type ButtonStyles, buttonStyles, vary } from './buttonStyles'

const outline = rgba(COLORS.BLACK, 0.04)

const filter: ButtonStyles = {
  defaultContainer: { height: 40 },
  defaultButton: {
    alignItems: 'center',
    backgroundColor: COLORS.TRANSPARENT,
    borderColor: outline,
    borderRadius: 4,
    borderWidth: 2,
    height: 40,
    justifyContent: 'center',
    minWidth: 48,
    paddingHorizontal: 8,
  },
  defaultText: {
    color: COLORS.SCORPION,
    fontFamily: FONTS.TITILLIUM_WEB_REGULAR,
    fontSize: 14,
    letterSpacing: 1,
  },
}

export const filterButtonStyles = buttonStyles(filter)

export const filterDisabledButtonStyles = buttonStyles(
  vary(filter, {
    defaultButton: { backgroundColor: COLORS.ALABASTER },
    defaultText: { color: COLORS.SILVER },
  }),
)

/**
 * The side borders are 1 thinner than in `filter` and the padding is 1 wider, so the label keeps
 * its place: 1 + 9 equals 2 + 8. The top border stays at 2.
 */
export const filterReverseButtonStyles = buttonStyles(
  vary(filter, {
    defaultButton: {
      backgroundColor: rgba(COLORS.CERULEAN, 0.16),
      borderTopColor: rgba(COLORS.BLACK, 0.08),
      borderTopWidth: 2,
      borderWidth: 1,
      paddingHorizontal: 9,
    },
    defaultText: { color: COLORS.TUNDORA },
  }),
)

/**
 * This is the same object, so a disabled reverse filter looks like an active one, and changes to
 * that set show in both.
 */
export const filterReverseDisabledButtonStyles = filterReverseButtonStyles
