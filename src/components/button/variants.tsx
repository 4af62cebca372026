/*
 * Maps the boolean flags of a button to its look. `chooseVariant` finds the first row of
 * `VARIANTS` whose flag is set and falls back to `PRIMARY`. The caller gets functions in that row,
 * to be called with the button's modifiers: `styles` picks a style set, `content` draws an icon in
 * place of the children, and `isOn` tells the state of a toggle-like button. The flag types are
 * derived from the table, so the table is the one place to add a variant.
 */
import type { ReactNode } from 'react'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { COLORS } from '../theme/colors'
import type { ButtonStyles } from './styles/buttonStyles'
import * as filterSets from './styles/filterButtonStyles'
import * as flatSets from './styles/flatButtonStyles'
import * as glyphSets from './styles/glyphButtonStyles'
import * as headerSets from './styles/headerButtonStyles'
import * as outlinedSets from './styles/outlinedButtonStyles'
import * as raisedSets from './styles/raisedButtonStyles'
import * as singleSets from './styles/singleButtonStyles'

/** Properties that change the look of some variants. */
export interface ButtonModifiers {
  /**
   * Read by `add`, `close`, `semigray`, `orange` and `waiver`; the other variants ignore it.
   */
  readonly small?: boolean | undefined
  /**
   * Its meaning depends on the variant: a filter with `reverse` is on, but a tab with `reverse` is
   * off.
   */
  readonly reverse?: boolean | undefined
  /**
   * Read only by `icon`.
   */
  readonly round?: boolean | undefined
  /**
   * Read by `nav` and `text`, where another modifier can take precedence over it.
   */
  readonly dark?: boolean | undefined
  /**
   * The state of `toggle`, `watch` and `waiver`.
   */
  readonly on?: boolean | undefined
  /** The icon of a toggle. */
  readonly name?: string | undefined
}

type Look = ButtonModifiers & {
  readonly disabled?: boolean | undefined
  /**
   * Also the flag of a variant of its own. If `nav` and `text` are both set, `nav` wins because
   * its row comes first, and `navStyles` then uses `text` to pick the text style.
   */
  readonly text?: boolean | undefined
}

/**
 * The shape that each row must have. The table is checked with `satisfies` rather than annotated
 * with this type, since an annotation would widen each `flag` to `string`.
 */
interface Variant {
  readonly flag: string
  readonly styles: (look: Look) => ButtonStyles
  /** Drawn instead of the button's children. */
  readonly content?: (look: Look) => ReactNode
  /** For toggles, filters and tabs: whether the button is on. */
  readonly isOn?: (look: Look) => boolean
}

/**
 * Lets a variant with a single style set fit the function type of `styles`.
 */
const always = (set: ButtonStyles) => () => set

const glyph = (name: string, color: string = COLORS.WHITE) => (
  <Icon color={color} name={name} size={24} />
)

/**
 * One element drawn twice by `compare`. Sharing it is possible because React elements are
 * immutable descriptions.
 */
const playerToCompare = (
  <Icon
    color={COLORS.WHITE}
    name={ICON_TYPES.VUZAZAD_PLAYER_SINGLE}
    size={24}
    style={raisedSets.compareButtonStyles.icon}
  />
)

/**
 * The only `styles` function here that reads `disabled`: both the normal and the reverse filter
 * have a separate set for it.
 */
const filterStyles = ({ reverse, disabled }: Look) => {
  if (!reverse) {
    return disabled ? filterSets.filterDisabledButtonStyles : filterSets.filterButtonStyles
  }
  return disabled
    ? filterSets.filterReverseDisabledButtonStyles
    : filterSets.filterReverseButtonStyles
}

/**
 * `text` takes precedence, so `dark` has no effect on a nav button with text.
 */
const navStyles = ({ text, dark }: Look) => {
  if (text) return headerSets.navTextButtonStyles
  return dark ? headerSets.navDarkButtonStyles : headerSets.navButtonStyles
}

/**
 * `reverse` takes precedence over `dark`.
 */
const textStyles = ({ reverse, dark }: Look) => {
  if (reverse) return outlinedSets.textReverseButtonStyles
  return dark ? outlinedSets.textDarkButtonStyles : outlinedSets.textButtonStyles
}

/**
 * Kept outside the table because it is both a row and the fallback of `chooseVariant`. `as const`
 * keeps the flag's literal type, which `VariantFlag` needs.
 */
const PRIMARY = { flag: 'primary', styles: always(flatSets.primaryButtonStyles) } as const

/** If a button has several flags, the first one in this table counts. */
const VARIANTS = [
  {
    flag: 'add',
    styles: ({ small }) => (small ? raisedSets.addButtonSmallStyles : raisedSets.addButtonStyles),
    content: () => glyph(ICON_TYPES.VUZAZAD_ADD),
  },
  {
    flag: 'cancel',
    styles: always(raisedSets.cancelButtonStyles),
    content: () => glyph(ICON_TYPES.VUZAZAD_CLOSE),
  },
  {
    flag: 'close',
    styles: ({ small }) => (small ? glyphSets.closeButtonSmallStyles : glyphSets.closeButtonStyles),
    content: () => glyph(ICON_TYPES.VUZAZAD_CLOSE, COLORS.EMPEROR),
  },
  {
    flag: 'compare',
    styles: always(raisedSets.compareButtonStyles),
    content: () => (
      <>
        {playerToCompare}
        {playerToCompare}
      </>
    ),
  },
  { flag: 'convert', styles: always(raisedSets.convertButtonStyles) },
  { flag: 'cta', styles: always(singleSets.ctaButtonStyles) },
  {
    flag: 'drop',
    styles: always(raisedSets.dropButtonStyles),
    content: () => glyph(ICON_TYPES.VUZAZAD_REMOVE),
  },
  { flag: 'velora', styles: always(headerSets.navVeloraButtonStyles) },
  { flag: 'filter', styles: filterStyles, isOn: ({ reverse = false }) => reverse },
  { flag: 'green', styles: always(flatSets.greenButtonStyles) },
  {
    flag: 'icon',
    styles: ({ round }) => (round ? glyphSets.iconButtonRoundStyles : glyphSets.iconButtonStyles),
  },
  { flag: 'input', styles: always(singleSets.inputButtonStyles) },
  { flag: 'nav', styles: navStyles },
  { flag: 'overflow', styles: always(singleSets.overflowButtonStyles) },
  PRIMARY,
  { flag: 'promo', styles: always(flatSets.promoButtonStyles) },
  {
    flag: 'semigray',
    styles: ({ small }) =>
      small ? flatSets.semigrayButtonSmallStyles : flatSets.semigrayButtonStyles,
  },
  {
    flag: 'orange',
    styles: ({ small }) => (small ? flatSets.orangeButtonSmallStyles : flatSets.orangeButtonStyles),
  },
  {
    flag: 'secondary',
    styles: ({ reverse }) =>
      reverse ? flatSets.secondaryReverseButtonStyles : flatSets.secondaryButtonStyles,
  },
  {
    flag: 'sort',
    styles: ({ reverse }) =>
      reverse ? glyphSets.sortReverseButtonStyles : glyphSets.sortButtonStyles,
    content: ({ reverse }) =>
      glyph(ICON_TYPES.DRAG_AND_DROP, reverse ? COLORS.WHITE : COLORS.SCORPION),
  },
  {
    flag: 'swap',
    styles: always(raisedSets.swapButtonStyles),
    content: () => glyph(ICON_TYPES.ARROW_DOWN_UP),
  },
  {
    flag: 'tab',
    styles: ({ reverse }) =>
      reverse ? singleSets.tabReverseButtonStyles : singleSets.tabButtonStyles,
    // The opposite of `filter`: a tab without `reverse` is the selected one.
    isOn: ({ reverse = false }) => !reverse,
  },
  { flag: 'tertiary', styles: always(flatSets.tertiaryButtonStyles) },
  { flag: 'text', styles: textStyles },
  {
    flag: 'toggle',
    styles: ({ on }) => (on ? glyphSets.toggleButtonOnStyles : glyphSets.toggleButtonStyles),
    content: ({ name = '', on }) => glyph(name, on ? COLORS.CERULEAN : COLORS.WESTAR),
    // The default turns a missing `on` into `false`, so the result is a boolean.
    isOn: ({ on = false }) => on,
  },
  {
    flag: 'trade',
    styles: always(raisedSets.tradeButtonStyles),
    content: () => glyph(ICON_TYPES.SWAP),
  },
  { flag: 'urgent', styles: always(flatSets.urgentButtonStyles) },
  {
    flag: 'waiver',
    styles: ({ small }) =>
      small ? raisedSets.waiverButtonSmallStyles : raisedSets.waiverButtonStyles,
    // No `isOn`, since this isn't a toggle: after a claim, a press starts another one.
    content: ({ on }) => glyph(on ? ICON_TYPES.CHECK_SIMPLE : ICON_TYPES.VUZAZAD_ADD),
  },
  {
    flag: 'watch',
    styles: ({ on }) => (on ? glyphSets.watchOnButtonStyles : glyphSets.watchOffButtonStyles),
    content: ({ on }) => glyph(ICON_TYPES.VUZAZAD_WATCH, on ? COLORS.CERULEAN : COLORS.SILVER),
    isOn: ({ on = false }) => on,
  },
  { flag: 'watchLive', styles: always(raisedSets.watchLiveButtonStyles) },
  { flag: 'watchLiveBrivio', styles: always(raisedSets.watchLiveBrivioButtonStyles) },
] as const satisfies readonly Variant[]

/**
 * A union of the literal flags in the table. A new row adds its flag here and to `VariantFlags`
 * without further changes.
 */
type VariantFlag = (typeof VARIANTS)[number]['flag']
export type VariantFlags = { readonly [Flag in VariantFlag]?: boolean | undefined }

/**
 * The order of the table decides, not the order of the props: `secondary` with `primary` gives
 * `primary`. A flag set to `false` counts as missing, so `{ add: false, cta: true }` gives `cta`.
 */
export const chooseVariant = (flags: VariantFlags): Variant =>
  VARIANTS.find(({ flag }) => flags[flag]) ?? PRIMARY
