type Hear = (() => void) | undefined

/** The style of a row with a fixed height. Its content must not extend beyond it. */
export const listedRow = (height: number): object => ({ height })

/** The style of the rows' container. Only browsers need one. */
export const listContent: object = {}

/** The style of a list that only has rows with `listedRow`. `height` is that of all rows. */
export const listedRows = (height: number): object => ({ height })

/** Wraps the `onEndReached` of a list. Only browsers need it. */
export const atEndOfList = (hear: Hear): Hear => hear
