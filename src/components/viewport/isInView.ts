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

/** With this buffer a quarter of a view's height is enough to count as seen. */
export const VIEW_BUFFER = -0.25

/** Whether a view lies in the area: across with its whole width, up and down but for the buffer. */
export const isInView = ({ height, left, top, width }: Frame, area: Area, bufferPart: number) => {
  const buffer = bufferPart * height
  return (
    top + height + buffer >= 0 &&
    top - buffer <= area.height &&
    left >= 0 &&
    left + width <= area.width
  )
}
