const STEPS = new Map([
  ['ArrowDown', -1],
  ['ArrowLeft', -1],
  ['ArrowRight', 1],
  ['ArrowUp', 1],
  ['End', Number.POSITIVE_INFINITY],
  ['Home', Number.NEGATIVE_INFINITY],
])

/** Moves a slider's thumb: arrow keys by one step, Home and End to either end. */
export const sliderKeys = (onMove: (steps: number) => void): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    const steps = STEPS.get(event.key)
    if (!steps) return
    event.preventDefault()
    onMove(steps)
  },
})
