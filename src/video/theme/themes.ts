import { createContext, useContext } from 'react'
import { useColorScheme } from 'react-native'
import { DARK_THEME, LIGHT_THEME } from '@/components/theme/tokens/themes'

export type ThemeName = typeof DARK_THEME | typeof LIGHT_THEME

/** The value of `VideoTheme`, which sets the theme of the cards inside its provider. */
interface Surroundings {
  readonly theme?: unknown
}

export const VideoTheme = createContext<Surroundings>({})

export const getTheme = (name: unknown): ThemeName =>
  name === DARK_THEME ? DARK_THEME : LIGHT_THEME

export const currentTheme = ({ theme }: Surroundings) => getTheme(theme)

/** The theme of the surrounding `VideoTheme`. Default: light. */
export const useCurrentTheme = () => currentTheme(useContext(VideoTheme))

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
