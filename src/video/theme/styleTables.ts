import { useContext, useMemo } from 'react'
import { StyleSheet, type TextStyle } from 'react-native'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { desktopWidth, tabletWidth } from '@/components/theme/tokens/breakpoints'
import { DARK_THEME, LIGHT_THEME } from '@/components/theme/tokens/themes'

type Styles = Readonly<Record<string, TextStyle>>
type Combined<Base> = Record<Extract<keyof Base, string>, TextStyle>
type Overrides<Base> = Readonly<Partial<Combined<Base>>> | undefined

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

interface WiderWindows<Base> {
  readonly desktopStyles?: Overrides<Base>
  readonly tabletStyles?: Overrides<Base>
}

const overridesFor = <Base>(width: number, wider: WiderWindows<Base>) => {
  if (width >= desktopWidth) return wider.desktopStyles
  return width >= tabletWidth ? wider.tabletStyles : undefined
}

/** Styles for the current width of the window. */
export const useResponsiveStyles = <Base extends Styles>(base: Base, wider: WiderWindows<Base>) => {
  const overrides = overridesFor(useContext(LayoutContext).window.width, wider)
  return useMemo(() => StyleSheet.create(combine(base, overrides)), [base, overrides])
}
