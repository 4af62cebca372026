/** Android puts the whole app into the small window, where nothing but the picture has room. */
export const holdsWholeApp: boolean = true
