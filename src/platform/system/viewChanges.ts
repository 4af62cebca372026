let changedAt = 0

const mark = () => {
  changedAt = Date.now()
}

/** When something last opened or closed over other controls, in ms since 1970. */
export const lastViewChange = () => changedAt

/**
 * Must be called when something opens or closes, so that the second tap of a double tap doesn't press
 * what is there now. Screens and layers do so by themselves. A notice does so when a tap closes it.
 */
export const noteViewChange = () => {
  mark()
  // The user sees the change only when it has been drawn, which can take long.
  requestAnimationFrame(() => setTimeout(mark))
}
