let changedAt = Number.NEGATIVE_INFINITY

const mark = () => {
  changedAt = Date.now()
}

/** When a screen, a dialog, a list or a video last opened or closed, in ms since 1970. */
export const lastViewChange = () => changedAt

export const noteViewChange = () => {
  mark()
  // The user sees the change only when it has been drawn, which can take long.
  requestAnimationFrame(() => setTimeout(mark))
}
