export interface Frame {
  readonly left: number
  readonly top: number
  readonly height: number
  readonly width: number
}

interface Area {
  readonly height: number
  readonly width: number
}

/** With this buffer, a view counts as seen if a quarter of its height is in view. */
export const VIEW_BUFFER = -0.25

/**
 * Whether a view's full width and part of its height are in the area. With a `bufferPart` of -0.25,
 * a quarter of the height is enough. With 0.25, it can be outside by a quarter of its height.
 */
export const isInView = ({ height, left, top, width }: Frame, area: Area, bufferPart: number) => {
  const buffer = bufferPart * height
  return (
    top + height + buffer >= 0 &&
    top - buffer <= area.height &&
    left >= 0 &&
    left + width <= area.width
  )
}
