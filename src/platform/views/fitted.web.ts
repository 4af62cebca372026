const SMALLEST = 0.75
const STEP = 0.5

const isCut = (line: HTMLElement) => {
  const text = document.createRange()
  text.selectNodeContents(line)
  return text.getBoundingClientRect().width > line.getBoundingClientRect().width + 0.01
}

/** A browser has no such property. The text needs a key of its own, since it is measured once. */
export const fitted = {
  ref: (line: unknown) => {
    if (!(line instanceof HTMLElement)) return
    const full = Number.parseFloat(getComputedStyle(line).fontSize)
    for (let size = full - STEP; size >= SMALLEST * full && isCut(line); size -= STEP) {
      line.style.fontSize = `${size}px`
    }
  },
}
