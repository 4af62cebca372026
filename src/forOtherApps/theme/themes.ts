import { useColorScheme } from 'react-native'
import { DARK_THEME } from '@/components/theme/tokens/themes'
import { getTheme, type ThemeName } from '@/video/theme/themes'

/** The given theme. Default: the device's. */
export const useThemeProvider = (theme: ThemeName | undefined): ThemeName => {
  const ofDevice = useColorScheme()
  return theme ?? getTheme(ofDevice)
}

/** The component's own colour, or else the theme's. */
export const themedColor = (
  theme: ThemeName,
  light: string,
  dark: string,
  own?: string | undefined,
): string => own || (theme === DARK_THEME ? dark : light)
