/** Without it, a browser scrolls the page as soon as the finger moves. */
export const dragHandleStyle: object = { cursor: 'grab', touchAction: 'none' }

interface KeyEvent {
  readonly key: string
  readonly preventDefault: () => void
}

const STEPS = new Map<string, -1 | 1>([
  ['ArrowUp', -1],
  ['ArrowDown', 1],
])

/** The arrow keys move what the handle belongs to. */
export const arrowPresses = (onMove: (step: -1 | 1) => void): object => ({
  onKeyDown: (event: KeyEvent) => {
    const step = STEPS.get(event.key)
    if (!step) return
    event.preventDefault()
    onMove(step)
  },
})
