/** What themed components of the video screens take; any other value is the light theme. */
export const LIGHT_THEME = 'light'
export const DARK_THEME = 'dark'
