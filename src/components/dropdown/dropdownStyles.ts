/*
 * Builds the style sheets of the dropdowns, once, when the module loads. One function joins the
 * styles common to all looks with the box and the text of a single look, so the four resulting
 * sheets have the same keys and can replace each other. `chooseDropdownStyles` picks one of them
 * by its flags. `customDropdownStyles` stands apart, with the measures and row styles that don't
 * depend on the look.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { narrowColumn } from '../card/cardColumn'
import { INSET, textInputStyles } from '../textInput/textInputStyles'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { LETTERING } from '../theme/lettering'
import { READABLE } from '../theme/readable'
import { rgba } from '../theme/rgba'

// Dropdowns and text fields have the same labels and errors.
const common = {
  label: textInputStyles.label,
  disabledLabel: textInputStyles.textDisabled,
  errorLabel: textInputStyles.textWithError,
  errorText: textInputStyles.error,
  errorPickerItemContainer: textInputStyles.boxWithError,
  selectedPickerItemContainer: textInputStyles.boxFocused,
  disabledPickerItemText: { backgroundColor: COLORS.ALABASTER, color: COLORS.SILVER },
  container: { flex: 1, justifyContent: 'flex-end' },
  background: { ...StyleSheet.absoluteFill, backgroundColor: rgba(COLORS.BLACK, 0.5) },
  buttonsContainer: {
    backgroundColor: COLORS.ALABASTER,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    flexDirection: 'row',
    justifyContent: 'flex-end',
  },
  button: {
    color: READABLE.CERULEAN,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 14,
  },
} as const

/**
 * The two styles in which the looks differ. A new look has to give both, even if one is empty.
 */
interface Field {
  readonly pickerItemContainer: ViewStyle
  readonly pickerItemText: TextStyle
}

/**
 * `flexShrink` follows the spread, so a look can't override it.
 */
const sheet = ({ pickerItemContainer, pickerItemText }: Field) =>
  StyleSheet.create({
    ...common,
    pickerItemContainer,
    // A long option leaves space for the chevron.
    pickerItemText: { ...pickerItemText, flexShrink: 1 },
  })

/**
 * The base for every look except the filter's. A look spreads it first and then replaces what
 * differs.
 */
const plainText = {
  color: COLORS.SCORPION,
  fontFamily: FONTS.TITILLIUM_WEB_REGULAR,
  fontSize: 14,
  letterSpacing: 0.5,
}

/**
 * `OptionSheet` also takes its container, backdrop and Cancel text from this sheet, whatever the
 * look of the field. That works because those styles come from `common` and are equal in all four.
 */
export const defaultDropdownStyles = sheet({
  pickerItemContainer: {
    backgroundColor: COLORS.ALABASTER,
    borderColor: rgba(COLORS.BLACK, 0.08),
    borderRadius: 8,
    borderWidth: 2,
  },
  pickerItemText: plainText,
})

/**
 * The filter has no box of its own. Its empty style keeps the key in place, so components can
 * apply it without a check.
 */
export const filterDropdownStyles = sheet({
  pickerItemContainer: {},
  pickerItemText: {
    color: READABLE.CERULEAN,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 12,
    letterSpacing: 0.38,
    marginRight: 3,
  },
})

export const secondaryDropdownStyles = sheet({
  pickerItemContainer: { backgroundColor: COLORS.WHITE, borderRadius: 8 },
  pickerItemText: { ...plainText, marginRight: 5 },
})

/**
 * Color, font and letter spacing replace those of `plainText`, so only the font size of 14 is left
 * from it.
 */
export const tertiaryDropdownStyles = sheet({
  pickerItemContainer: {
    backgroundColor: rgba(COLORS.BLACK, 0.04),
    borderRadius: 8,
    justifyContent: 'center',
  },
  pickerItemText: {
    ...plainText,
    color: COLORS.EMPEROR,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    letterSpacing: 1,
  },
})

/** The look of `Dropdown` and `CustomDropdown`. Without a flag, they look like a text field. */
export interface DropdownLook {
  readonly filter?: boolean | undefined
  readonly secondary?: boolean | undefined
  readonly tertiary?: boolean | undefined
}

/**
 * The order of the checks settles which flag counts when several are set: `filter` beats
 * `secondary`, which beats `tertiary`. With `secondary` and `tertiary` both true, the result is
 * the secondary sheet. A flag that is false counts like one that is left out.
 */
export const chooseDropdownStyles = ({ filter, secondary, tertiary }: DropdownLook) => {
  if (filter) return filterDropdownStyles
  if (secondary) return secondaryDropdownStyles
  return tertiary ? tertiaryDropdownStyles : defaultDropdownStyles
}

/**
 * Some numbers here depend on each other. The list's height of 280 shows five rows of the minimum
 * height of 56, and fewer if a detail or a wrapped label makes rows taller. The check mark's icon
 * of 16 with a padding of 4 on both sides is 24 wide, so a radius of 12 makes it a circle.
 */
export const customDropdownStyles = StyleSheet.create({
  pickerItemContainer: {
    alignItems: 'center',
    flexDirection: 'row',
    height: 40,
    justifyContent: 'space-between',
    paddingHorizontal: INSET,
  },
  menu: narrowColumn,
  buttonContainer: { paddingHorizontal: INSET, paddingVertical: 12 },
  options: { backgroundColor: COLORS.WHITE, height: 280 },
  option: {
    alignItems: 'center',
    borderBottomColor: COLORS.WILD_SAND,
    borderBottomWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: INSET,
    paddingVertical: 10,
  },
  optionLabel: { fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, letterSpacing: 1 },
  optionDetail: { ...LETTERING.caption, color: COLORS.SCORPION, letterSpacing: 0.36 },
  check: { backgroundColor: COLORS.CERULEAN, borderRadius: 12, padding: 4 },
})
