let changedAt = Number.NEGATIVE_INFINITY

/** Infinite until the change has been drawn: unlike Android, a busy page draws nothing. */
export const lastViewChange = () => changedAt

export const noteViewChange = () => {
  changedAt = Number.POSITIVE_INFINITY
  requestAnimationFrame(() => {
    changedAt = performance.now()
  })
}
