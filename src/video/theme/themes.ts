import { createContext, useContext } from 'react'
import { useColorScheme } from 'react-native'
import { DARK_THEME, LIGHT_THEME } from '@/components/theme/tokens/themes'

export type ThemeName = typeof DARK_THEME | typeof LIGHT_THEME

/** What stands around a component may say how it is drawn. */
interface Surroundings {
  readonly theme?: unknown
}

export const VideoTheme = createContext<Surroundings>({})

export const getTheme = (name: unknown): ThemeName =>
  name === DARK_THEME ? DARK_THEME : LIGHT_THEME

export const currentTheme = ({ theme }: Surroundings) => getTheme(theme)

/** Light, unless a `VideoTheme` around the component says otherwise. */
export const useCurrentTheme = () => currentTheme(useContext(VideoTheme))

/** The theme that is asked for, or else the one in which the device shows everything. */
export const useThemeProvider = (theme: ThemeName | undefined): ThemeName => {
  const ofDevice = useColorScheme()
  return theme ?? getTheme(ofDevice)
}

/** A component's own colour comes before both of the theme. */
export const themedColor = (
  theme: ThemeName,
  light: string,
  dark: string,
  own?: string | undefined,
): string => own || (theme === DARK_THEME ? dark : light)
