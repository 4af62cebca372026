/** On Android the small window shows the whole app, so only the picture should be drawn. */
export const holdsWholeApp: boolean = true
