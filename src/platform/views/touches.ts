// On Android a touch belongs to the innermost control that takes it, and to nothing around that.

export const controlPresses: object = {}
export const windowLayer: object = {}

/** Android hands the finger to the list by itself. */
export const dragHandleStyle: object = {}

/** Android itself leaves a pull to the table under the finger. */
export const ownPullsStyle: object = {}
