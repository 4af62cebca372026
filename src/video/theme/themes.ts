import { createContext, useContext } from 'react'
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
