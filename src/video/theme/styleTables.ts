import { StyleSheet, type TextStyle } from 'react-native'
import { DARK_THEME, LIGHT_THEME } from '@/components/theme/tokens/themes'

export type Styles = Readonly<Record<string, TextStyle>>
type Combined<Base> = Record<Extract<keyof Base, string>, TextStyle>
export type Overrides<Base> = Readonly<Partial<Combined<Base>>> | undefined

/** Lays `overrides` over the styles of the same name, and adds its other styles. */
export const combine = <Base extends Styles, More extends Partial<Styles>>(
  base: Base,
  overrides: More | undefined,
): Combined<Base> & Partial<Combined<More>> => {
  if (!overrides) return base
  const changed: Partial<Combined<More>> = {}
  for (const name in overrides) changed[name] = { ...base[name], ...overrides[name] }
  return { ...base, ...changed }
}

/** Styles for both themes, which usually differ in a few colours only. */
export const combineStyles = <Base extends Styles>(
  base: Base,
  dark: Overrides<Base>,
  light?: Overrides<Base>,
) => ({
  [DARK_THEME]: StyleSheet.create(combine(base, dark)),
  [LIGHT_THEME]: StyleSheet.create(combine(base, light)),
})
