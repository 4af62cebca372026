/** The chosen value of each caption setting, by its key. */
export type CaptionStyles = Readonly<Record<string, string>>

interface StyleOption {
  /**
   * Shown in the menu and also used by `translateStyles` to find the same option of the other
   * engine, ignoring case and the first space. An option has to be renamed in both tables, or it
   * loses its counterpart.
   */
  readonly name: string
  /** The saved value. */
  readonly value: string
}

/**
 * One row of the menu, with the options that open when it is pressed.
 */
export interface StyleSetting {
  readonly label: string
  readonly options: readonly StyleOption[]
  readonly type: 'checkbox' | 'select'
}

/** The settings by key, in the order of the menu. */
export type StyleTable = Readonly<Record<string, StyleSetting>>

/** Makes an option of each entry, with "None" first if `hasNone` is true. */
export const getOptionsFromEnum = (
  values: Readonly<Record<string, string>>,
  hasNone = false,
): readonly StyleOption[] => [
  ...(hasNone ? [{ name: 'None', value: '' }] : []),
  ...Object.entries(values).map(([name, value]) => ({ name, value })),
]

const select = (label: string, options: readonly StyleOption[]): StyleSetting => ({
  label,
  options,
  type: 'select',
})

/**
 * `TheoEngine` saves the names, `AnvatoEngine` the values. After a change to either, choices saved
 * with the old text count as unknown and fall back to the default font.
 */
const FONTS = {
  Arial: 'FontType.ARIAL',
  Courier: 'FontType.COURIER',
  Georgia: 'FontType.GEORGIA',
  'Lucinda Sans': 'FontType.LUCIDA_SANS',
  Tahoma: 'FontType.TAHOMA',
  'Times New Roman': 'FontType.TIMES_NEW_ROMAN',
  Verdana: 'FontType.VERDANA',
} as const

/**
 * `getCaptionLook` finds the channels of a colour by its name, so these names have to match those
 * in `RGB`. A name without a match is drawn in black.
 */
const COLORS = getOptionsFromEnum({
  White: 'Color.WHITE',
  Turquoise: 'Color.TURQUOISE',
  Blue: 'Color.BLUE',
  Green: 'Color.GREEN',
  Yellow: 'Color.YELLOW',
  Magenta: 'Color.MAGENTA',
  Red: 'Color.RED',
  Black: 'Color.BLACK',
})

/**
 * The opacity is calculated from the name, not from the value: "25%" becomes 0.25. Each name
 * therefore has to start with a whole number.
 */
const OPACITIES = getOptionsFromEnum({
  '0%': 'PresetLevel.NONE',
  '25%': 'PresetLevel.PERCENT_25',
  '50%': 'PresetLevel.PERCENT_50',
  '75%': 'PresetLevel.PERCENT_75',
  '100%': 'PresetLevel.PERCENT_100',
})

/**
 * The saved values aren't proportional to the sizes, so the scale also comes from the name: "4" is
 * the option "150%", which gives 1.5.
 */
const SIZES = { '50%': '1', '75%': '2', '100%': '3', '150%': '4', '200%': '6', '300%': '9' }

/**
 * "Drop Shadow" matches the "Dropshadow" of `TheoEngine`, since both become "dropshadow" for the
 * comparison. In that form, a name also has to be among `CAPTION_EDGES`, or no edge is drawn.
 */
const EDGES = {
  None: 'TextEdgeStyle.NONE',
  'Drop Shadow': 'TextEdgeStyle.DROP_SHADOW',
  Raised: 'TextEdgeStyle.RAISED',
  Depressed: 'TextEdgeStyle.DEPRESSED',
  Uniform: 'TextEdgeStyle.UNIFORM',
}

/** The caption settings of `AnvatoEngine`. */
export const CAPTION_STYLES: StyleTable = {
  fontType: select('Font Family', getOptionsFromEnum(FONTS)),
  fontSize: select('Font Size', getOptionsFromEnum({ ...SIZES, '400%': '12' })),
  textColor: select('Font Color', COLORS),
  textAlpha: select('Font Opacity', OPACITIES),
  bgColor: select('Background Color', COLORS),
  bgAlpha: select('Background Opacity', OPACITIES),
  textEdge: select('Character Edge Style', getOptionsFromEnum(EDGES)),
  highlightColor: select('Character Highlight Color', COLORS),
  highlightAlpha: select('Character Highlight Opacity', OPACITIES),
  capitalize: {
    label: 'Capitalize',
    options: getOptionsFromEnum({ true: 'true', false: 'false' }),
    type: 'checkbox',
  },
}

/**
 * Stands in for settings that are missing or whose saved value no longer exists, so each value
 * here has to be among the options above. The edge is `NONE`, but `getCaptionLook` still draws a
 * uniform one, because the highlight and the background are both at 0%.
 */
export const DEFAULT_CAPTION_STYLES: CaptionStyles = {
  fontType: 'FontType.ARIAL',
  fontSize: '3',
  textColor: 'Color.WHITE',
  textAlpha: 'PresetLevel.PERCENT_100',
  bgColor: 'Color.WHITE',
  bgAlpha: 'PresetLevel.NONE',
  textEdge: 'TextEdgeStyle.NONE',
  highlightColor: 'Color.WHITE',
  highlightAlpha: 'PresetLevel.NONE',
  capitalize: 'true',
}

/**
 * These strings are saved values as well as the channels that go into `rgba()`. Saved values are
 * compared exactly, so even the spaces in "255, 0, 255" matter: without them, a saved magenta
 * would no longer be found.
 */
const RGB = {
  White: '255,255,255',
  Turquoise: '48,213,200',
  Blue: '0,0,255',
  Green: '0,255,0',
  Yellow: '255,255,0',
  Magenta: '255, 0, 255',
  Red: '255,0,0',
  Black: '0,0,0',
} as const

/**
 * Has the same names as `OPACITIES`, so that every opacity has an exact counterpart in the other
 * engine. The values are compared as text: "0.50" is an option, "0.5" isn't.
 */
const ALPHAS = getOptionsFromEnum({
  '0%': '0.0',
  '25%': '0.25',
  '50%': '0.50',
  '75%': '0.75',
  '100%': '1',
})

/**
 * Makes options whose saved value is the name itself. Sizes have to be listed in ascending order,
 * because `translateStyles` takes the last one below a size that is missing: 300% and 400% both
 * become 200%.
 */
const byName = (names: readonly string[]) => names.map((name) => ({ name, value: name }))

/** The caption settings of `TheoEngine`. */
export const CAPTIONS_STYLE_THEO = {
  fontFamily: select('Font Family', byName(Object.keys(FONTS))),
  fontSize: select('Font Size', byName(['50%', '75%', '100%', '150%', '200%'])),
  fontColor: select('Font Color', getOptionsFromEnum(RGB)),
  textOpacity: select('Font Opacity', ALPHAS),
  windowColor: select('Window Color', getOptionsFromEnum(RGB, true)),
  windowOpacity: select('Window Opacity', ALPHAS),
  backgroundColor: select('Background Color', getOptionsFromEnum(RGB, true)),
  backgroundOpacity: select('Background Opacity', ALPHAS),
  edgeStyle: select(
    'Edge Style',
    getOptionsFromEnum({
      None: 'none',
      Dropshadow: 'dropshadow',
      Raised: 'raised',
      Depressed: 'depressed',
      Uniform: 'uniform',
    }),
  ),
} satisfies StyleTable

/**
 * The key `fontFamily` is how `captionLook.ts` recognises styles of `TheoEngine`, so it must not
 * be left out or renamed here alone. The opaque black background keeps the letters readable
 * without an edge.
 */
export const DEFAULT_CAPTION_STYLES_THEO: CaptionStyles = {
  fontFamily: 'Arial',
  fontSize: '100%',
  fontColor: RGB.White,
  textOpacity: '1',
  windowColor: '',
  windowOpacity: '1',
  backgroundColor: RGB.Black,
  backgroundOpacity: '1',
  edgeStyle: 'none',
}
