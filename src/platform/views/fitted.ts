/** For a text of one line, such as a name on a narrow card: set smaller where it would be cut. */
export const fitted = { adjustsFontSizeToFit: true, minimumFontScale: 0.75 }
