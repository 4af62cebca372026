import { StyleSheet, type TextStyle } from 'react-native'
import { DARK_THEME, LIGHT_THEME } from '@/components/theme/tokens/themes'

export type Styles = Readonly<Record<string, TextStyle>>
type Combined<Base> = Record<Extract<keyof Base, string>, TextStyle>
export type Overrides<Base> = Readonly<Partial<Combined<Base>>> | undefined

/** Lays `overrides` over the styles of the same name. */
export const combine = <Base extends Styles>(
  base: Base,
  overrides: Overrides<Base>,
): Combined<Base> => {
  if (!overrides) return base
  const combined: Combined<Base> = { ...base }
  for (const name in base) {
    if (overrides[name]) combined[name] = { ...base[name], ...overrides[name] }
  }
  return combined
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
