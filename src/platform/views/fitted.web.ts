const SMALLEST = 0.75
const STEP = 0.5

interface Line {
  readonly element: HTMLElement
  readonly size: number
  readonly smallest: number
}

const asDrawn = (element: HTMLElement): Line => {
  const size = Number.parseFloat(getComputedStyle(element).fontSize)
  return { element, size, smallest: SMALLEST * size }
}

/** The line with a smaller font if it is cut off; empty if it fits or can't get smaller. */
const smaller = ({ element, size, smallest }: Line): Line[] => {
  const text = document.createRange()
  text.selectNodeContents(element)
  const { width } = text.getBoundingClientRect()
  const room = element.getBoundingClientRect().width
  if (width <= room + 0.01 || size <= smallest) return []
  const fitting = Math.floor((size * room) / width / STEP) * STEP
  return [{ element, size: Math.max(smallest, fitting), smallest }]
}

let waiting: HTMLElement[] = []

/**
 * Measures all lines before changing them. Otherwise the browser would do a layout for each line.
 */
const fitAll = () => {
  let lines = waiting.map(asDrawn)
  waiting = []
  while (lines.length) {
    lines = lines.flatMap(smaller)
    for (const { element, size } of lines) element.style.fontSize = `${size}px`
  }
}

/**
 * Uses a smaller font for a line that would be cut off. Give the text a `key` that changes with it,
 * since it is measured only once.
 */
export const fitted = {
  ref: (line: unknown) => {
    if (!(line instanceof HTMLElement)) return
    if (!waiting.length) queueMicrotask(fitAll)
    waiting.push(line)
  },
}
