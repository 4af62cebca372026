/** For texts of one line: uses a smaller font if the text would be cut off. */
export const fitted = { adjustsFontSizeToFit: true, minimumFontScale: 0.75 }
