// Not needed on Android, where only the innermost control gets a touch.

export const controlPresses: object = {}
export const windowLayer: object = {}

/** Keeps browsers from scrolling while the user drags. Not needed on Android. */
export const dragHandleStyle: object = {}

/** Keeps a table that scrolls past its edge from turning the page. Not needed on Android. */
export const ownPullsStyle: object = {}
