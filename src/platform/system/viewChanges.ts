let changedAt = Number.NEGATIVE_INFINITY

/** When something last opened or closed, by the clock of `performance.now()`. */
export const lastViewChange = () => changedAt

/**
 * Must be called when something opens or closes, so that the second tap of a double tap doesn't press
 * what is there now. Screens and layers do so by themselves.
 */
export const noteViewChange = () => {
  changedAt = performance.now()
}
