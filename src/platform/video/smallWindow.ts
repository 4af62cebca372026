/** On Android the whole app becomes the small window, so it draws no controls there. */
export const holdsWholeApp: boolean = true
