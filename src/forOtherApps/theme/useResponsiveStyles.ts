import { useContext, useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { combine, type Overrides, type Styles } from '@/video/theme/styleTables'
import { desktopWidth, tabletWidth } from './breakpoints'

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
