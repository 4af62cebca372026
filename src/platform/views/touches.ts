// Not needed on Android, where only the innermost control gets a touch.

export const controlPresses: object = {}
export const windowLayer: object = {}

/** Not needed on Android. */
export const dragHandleStyle: object = {}

/** Not needed on Android. */
export const ownPullsStyle: object = {}
