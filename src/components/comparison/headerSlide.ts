interface Path {
  /** Of the header itself. */
  readonly height: number
  /** How far the page has scrolled once the header is in place. */
  readonly scrollStart: number
  /** Where what is compared ends; the header leaves with it. Without an end it stays. */
  readonly scrollEnd?: number | undefined
}

/** How far the header stands above its place by how far the page has scrolled. */
export const headerSlide = ({ height, scrollEnd = 0, scrollStart }: Path) => {
  const arrival = { inputRange: [scrollStart - 1, scrollStart], outputRange: [-1, 0] }
  if (scrollEnd <= height) return { ...arrival, extrapolateRight: 'clamp' as const }
  // What is compared may end before the header has arrived.
  const leaving = Math.max(scrollEnd - height, scrollStart)
  return {
    inputRange: [...arrival.inputRange, leaving, leaving + 1],
    outputRange: [...arrival.outputRange, 0, -1],
  }
}
