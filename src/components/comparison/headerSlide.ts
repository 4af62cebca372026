interface Path {
  /** Height of the header. */
  readonly height: number
  /** Scroll offset at which the header is fully in view. */
  readonly scrollStart: number
  /**
   * End of the compared content, which pushes the header out again. Without it, the header stays.
   */
  readonly scrollEnd?: number | undefined
}

/** Interpolation from the page's scroll offset to the header's vertical offset. */
export const headerSlide = ({ height, scrollEnd = 0, scrollStart }: Path) => {
  const arrival = { inputRange: [scrollStart - 1, scrollStart], outputRange: [-1, 0] }
  if (scrollEnd <= height) return { ...arrival, extrapolateRight: 'clamp' as const }
  // The content can end before the header is fully in view.
  const leaving = Math.max(scrollEnd - height, scrollStart)
  return {
    inputRange: [...arrival.inputRange, leaving, leaving + 1],
    outputRange: [...arrival.outputRange, 0, -1],
  }
}
