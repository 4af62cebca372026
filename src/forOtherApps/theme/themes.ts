import { useColorScheme } from 'react-native'
import { DARK_THEME, LIGHT_THEME } from '@/components/theme/tokens/themes'
import { combine, type Overrides, type Styles } from '@/video/theme/styleTables'
import { getTheme, type ThemeName } from '@/video/theme/themes'

/** The given theme. Default: the device's. */
export const useThemeProvider = (theme: ThemeName | undefined): ThemeName => {
  const ofDevice = useColorScheme()
  return theme ?? getTheme(ofDevice)
}

/** The device's theme, if the component's surroundings name it. Default: light. */
export const currentSystemTheme = ({ systemTheme }: { readonly systemTheme?: unknown }) =>
  getTheme(systemTheme)

/** Like `combineStyles`, but for the style objects of web pages. */
export const combineCssStyles = <Base extends Styles>(
  base: Base,
  dark: Overrides<Base>,
  light?: Overrides<Base>,
) => ({ [DARK_THEME]: combine(base, dark), [LIGHT_THEME]: combine(base, light) })

/** The component's own colour, or else the theme's. */
export const themedColor = (
  theme: ThemeName,
  light: string,
  dark: string,
  own?: string | undefined,
): string => own || (theme === DARK_THEME ? dark : light)
