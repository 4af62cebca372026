/** Themes of the video screens. Any other value counts as the light theme. */
export const LIGHT_THEME = 'light'
export const DARK_THEME = 'dark'
