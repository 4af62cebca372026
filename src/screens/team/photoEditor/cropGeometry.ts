import { clamp } from '@/util/values'

interface Size {
  readonly height: number
  readonly width: number
}

interface Frame {
  /** Size of the view that shows the photo, in points. */
  readonly area: Size
  /** Size of the photo, in pixels. */
  readonly photo: Size
}

/** Distance of the photo's centre from the area's centre, and the user's zoom. */
export interface Placement {
  readonly offsetX: number
  readonly offsetY: number
  readonly scale: number
}

export interface Change {
  readonly dScale?: number
  readonly dX?: number
  readonly dY?: number
}

export const CENTRED: Placement = { offsetX: 0, offsetY: 0, scale: 1 }

const MARGIN = 16

/** Diameter of the circle around the part of the photo that the logo will show. */
export const getDiameter = ({ height, width }: Size) => Math.min(height, width) - 2 * MARGIN

/** The photo's size without zoom. It fits into the area unless the circle needs it larger. */
export const getImageSize = ({ area, photo }: Frame) => {
  const fit = Math.min(area.height / photo.height, area.width / photo.width)
  const cover = getDiameter(area) / Math.min(photo.height, photo.width)
  const initialScale = Math.max(fit, cover)
  return { height: initialScale * photo.height, initialScale, width: initialScale * photo.width }
}

/** How far the photo can move in each direction until its edge touches the circle. */
const getBounds = (scale: number, frame: Frame) => {
  const { height, width } = getImageSize(frame)
  const diameter = getDiameter(frame.area)
  return {
    // If the photo is just as large as the circle, rounding can give a value slightly below 0.
    maxX: Math.max(0, (width * scale - diameter) / 2),
    maxY: Math.max(0, (height * scale - diameter) / 2),
  }
}

/** Moves and zooms the photo, and keeps the circle covered. */
export const updateTransform = (
  { offsetX, offsetY, scale }: Placement,
  { dScale = 1, dX = 0, dY = 0 }: Change,
  frame: Frame,
): Placement => {
  const { height, width } = getImageSize(frame)
  const smallest = getDiameter(frame.area) / Math.min(height, width)
  const zoom = Math.max(scale * dScale, smallest)
  const { maxX, maxY } = getBounds(zoom, frame)
  return {
    offsetX: clamp(offsetX + dX, { max: maxX, min: -maxX }),
    offsetY: clamp(offsetY + dY, { max: maxY, min: -maxY }),
    scale: zoom,
  }
}

/** The square around the circle, in pixels of the photo. */
export const getCropSquare = ({ offsetX, offsetY, scale }: Placement, frame: Frame) => {
  const pixel = getImageSize(frame).initialScale * scale
  const { maxX, maxY } = getBounds(scale, frame)
  return {
    side: getDiameter(frame.area) / pixel,
    x: (maxX - offsetX) / pixel,
    y: (maxY - offsetY) / pixel,
  }
}
