import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { LETTERING } from '../theme/lettering'
import { READABLE } from '../theme/readable'
import { rgba } from '../theme/rgba'

const GAP = 8
export const INSET = 16

const line = { ...LETTERING.strongCaption, letterSpacing: 0.4 }

/**
 * Lets a field with several lines grow with its text in browsers, as on Android. Beyond about
 * five lines, it scrolls, so that the rest of the screen stays in view.
 */
const growing: object = { fieldSizing: 'content', maxHeight: 132 }

export const textInputStyles = StyleSheet.create({
  label: { ...line, color: COLORS.SCORPION, marginBottom: GAP },
  instructions: {
    ...line,
    color: COLORS.BOULDER,
    fontFamily: FONTS.TITILLIUM_WEB_LIGHT,
    marginBottom: GAP,
  },
  textDisabled: { color: COLORS.SILVER },
  textWithError: { color: READABLE.TRINIDAD },
  box: {
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    borderColor: rgba(COLORS.BLACK, 0.08),
    borderRadius: 8,
    borderWidth: 2,
    flexDirection: 'row',
    minHeight: 40,
  },
  boxWithError: { borderColor: COLORS.TRINIDAD },
  boxFocused: { borderColor: COLORS.CERULEAN },
  field: {
    color: COLORS.MINE_SHAFT,
    flex: 1,
    fontFamily: FONTS.TITILLIUM_WEB_REGULAR,
    fontSize: 14,
    letterSpacing: 0.4,
    // The field extends beyond its box, to be easier to touch.
    marginVertical: -4,
    minHeight: 44,
    // In browsers, a field is otherwise at least about twenty letters wide.
    minWidth: 0,
    // No outline, because the box around the field shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
    paddingHorizontal: INSET,
    paddingVertical: 0,
  },
  fieldWithoutPadding: { paddingHorizontal: 0 },
  // Aligns the first line with that of single-line fields.
  fieldWithLines: { paddingVertical: 11, verticalAlign: 'top' },
  fieldThatGrows: growing,
  eye: { marginRight: INSET },
  helper: { ...line, color: COLORS.SCORPION, marginTop: GAP },
  error: { ...line, color: READABLE.TRINIDAD, marginTop: GAP },
})
