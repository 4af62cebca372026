type Hear = (() => void) | undefined

/** The style of a row. Its height has to be fixed, and nothing may stand out of it. */
export const listedRow = (height: number): object => ({ height })

/** The style of what holds the rows, where these merely follow each other. */
export const listContent: object = {}

/** How a list tells that its end comes near. */
export const atEndOfList = (hear: Hear): Hear => hear
