/** A browser takes the picture alone out of the page, which stays with its buttons. */
export const holdsWholeApp: boolean = false
