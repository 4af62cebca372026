// In browsers, these keep presses from also reaching outer elements. Not needed on Android, where
// only the innermost control gets a touch.

export const controlPresses: object = {}
export const windowLayer: object = {}

/** Keeps browsers from scrolling while the user drags. Not needed on Android. */
export const dragHandleStyle: object = {}

/**
 * For a table inside swipeable pages: scrolling past its edge must not turn the page. Not needed on
 * Android.
 */
export const ownPullsStyle: object = {}
