const STEPS = new Map([
  ['ArrowDown', -1],
  ['ArrowLeft', -1],
  ['ArrowRight', 1],
  ['ArrowUp', 1],
  ['End', Number.POSITIVE_INFINITY],
  ['Home', Number.NEGATIVE_INFINITY],
])

/** For the thumb of a slider: arrow keys move it by one step, Home and End to its ends. */
export const sliderKeys = (onMove: (steps: number) => void): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    const steps = STEPS.get(event.key)
    if (!steps) return
    event.preventDefault()
    onMove(steps)
  },
})
